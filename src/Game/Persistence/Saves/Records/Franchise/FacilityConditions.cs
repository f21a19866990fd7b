namespace ZentrikFootball;

public enum FacilityConditions
{
    NOT_INSTALLED, BAD, POOR, OKAY, GOOD, EXCELLENT,
}
