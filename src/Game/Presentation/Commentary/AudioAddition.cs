namespace ZentrikFootball;

/// <summary>Words that can open or close a phrase are recorded twice, with the intonation of each place.</summary>
public enum AudioAddition { Prefix, Postfix }
