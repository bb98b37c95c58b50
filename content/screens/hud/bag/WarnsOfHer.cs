using static InLevel;

namespace Content.Screens;

/// <summary>
/// Replaces the heading of the school bag with a throbbing warning while she is after the player, because the open bag only slows her down.
/// </summary>
sealed class WarnsOfHer : Component
{
    const string Warning = "She is still coming!";
    const float ThrobsASecond = 1.5f,
        ThrobsBy = 0.05f;

    string heading = "";
    Color outline;

    Label Title => Get<Label>()!;

    protected override void OnWake()
    {
        heading = Title.Text;
        outline = Title.Outline;
    }

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        var isComing = Hub.neighbourController.isAlert;
        Title.Text = isComing ? Warning : heading;
        Title.Outline = isComing ? Tone.Tomato.Deep : outline;
        Object.LocalScale = new(isComing ? 1 + ThrobsBy * MathF.Sin(Time.RealNow * ThrobsASecond * MathF.Tau) : 1);
    }
}
