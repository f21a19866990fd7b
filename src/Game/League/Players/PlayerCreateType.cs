namespace ZentrikFootball;

/// <summary>What a new player is made for. Now and then one turns out a superstar.</summary>
public enum PlayerCreateType { DRAFT, FREE_AGENT, SUPERSTAR }
