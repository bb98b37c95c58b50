using static InLevel;

namespace Content.Screens;

/// <summary>The first time that she has lost sight of him in a chase, he is told what to do with it. Whoever hides by himself knows.</summary>
sealed class ShakesHerOff : Component
{
    const string Learnt = "HidingFromHerShown",
        Says = "She can't see you now: hide! Running alone won't shake her off.";

    const float Seconds = 3,
        ToRead = 2;

    float readAt;

    /// <summary>The game has something else to show, such as her and him. If he hadn't read it by then, he is told again.</summary>
    protected override void OnDisabled()
    {
        if (readAt > 0)
            Toast.current?.Withdraw(Says);
        readAt = 0;
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { neighbourController: { } her } || PreferenceManager.GetFunctionStatus(Learnt) != 0)
            return;
        var hasHidden = her.HasLostSight && HideSystem.instance is { isHidden: true };
        if (hasHidden || readAt > 0 && Time.Now >= readAt)
            PreferenceManager.SetFunctionPerformed(Learnt, 1);
        else if (readAt == 0 && her.HasLostSight)
        {
            readAt = Time.Now + ToRead;
            Economy.Say(Says, Seconds);
        }
    }
}
