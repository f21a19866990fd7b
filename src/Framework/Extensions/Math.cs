namespace Vanta;

public static class Math
{
    /// <summary>Equal within a relative tolerance. Only zero is near zero.</summary>
    public static bool NearlyEqual(double a, double b, double epsilon) =>
        a == b || a != 0 && b != 0 && double.Abs(a - b) / (double.Abs(a) + double.Abs(b)) < epsilon;
}
