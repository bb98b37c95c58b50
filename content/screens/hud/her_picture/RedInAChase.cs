using static InLevel;

namespace Content.Screens;

/// <summary>The red around the small picture of the teacher, and over the whole screen.
/// It flares up when she sees the player, and stays on, weaker, while she is after him.</summary>
sealed class RedInAChase : Component
{
    const float SecondsToSettle = 1.2f,
        SecondsToFade = 0.4f;

    /// <summary>How strong the red is at first, and then until she has lost him.</summary>
    public float First = 1,
        Lasting = 1;

    float sinceSeen;

    /// If a film has ended the chase, the red is gone at once instead of fading.
    protected override void OnEnabled()
    {
        if (GameManager.Instance is not { neighbourController.isAlert: true })
            Get<FadeGroup>()!.Alpha = 0;
    }

    protected override void OnFrame()
    {
        var fade = Get<FadeGroup>()!;
        if (Hub.neighbourController.isAlert)
        {
            fade.Alpha = float.Lerp(First, Lasting, MathF.Min(1, sinceSeen / SecondsToSettle));
            sinceSeen += Time.Delta;
            return;
        }
        sinceSeen = 0;
        fade.Alpha = MathF.Max(0, fade.Alpha - Time.Delta / SecondsToFade);
    }
}
