namespace Content.Boosters;

/// <summary>Shows the chosen booster's picture, which fills from the bottom up until the booster is ready.</summary>
sealed class Brewing : Component
{
    [Required]
    public Image Of = null!,
        Copy = null!;

    /// <summary>Seconds until the picture is full; 0 shows the whole picture at once.</summary>
    public float Seconds;

    /// When the brewing began. The booster keeps brewing even while the HUD is hidden.
    float begunAt;

    protected override void OnWake() => begunAt = Time.Now;

    /// Without this call, the picture would be a white square until the first frame.
    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        Copy.Picture = Of.Picture;
        Copy.FillAmount = Seconds > 0 ? (Time.Now - begunAt) / Seconds : 1;
    }
}
