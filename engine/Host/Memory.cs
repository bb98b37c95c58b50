namespace Engine;

/// <summary>The warning that memory runs low. A phone gives it by itself; here the developer's key or a test does.</summary>
public static class Memory
{
    public static event Action? RanLow;

    public static void ReportLow() => RanLow?.Invoke();
}
