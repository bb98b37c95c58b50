namespace Content.Widgets;

/// <summary>Makes the picture on a button grow while the pointer is over the button.</summary>
sealed class Lifts : Component
{
    [Required]
    public Button Button = null!;

    bool isUp;

    protected override void OnFrame()
    {
        if (isUp == (Button.IsPointedAt && Button.IsUsable))
            return;
        isUp = !isUp;
        Tween.Scale(
            Object,
            new(isUp ? 1.15f : 1),
            new()
            {
                Time = 0.14f,
                Ease = Ease.OutBack,
                RealTime = true,
            }
        );
    }
}
