namespace ZentrikFootball;

public enum KickControlState { None, Power, Aim, Snap }
