namespace ZentrikFootball;

/// <summary>The human player whom an input query, event or menu concerns.</summary>
public enum Player { One, Two }
