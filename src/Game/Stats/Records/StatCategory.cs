namespace ZentrikFootball;

public enum StatCategory { Passing, Rushing, Receiving, Defense }
