using static InLevel;

namespace Content.Screens;

/// <summary>The first time that she has lost sight of him in a chase, he is told what to do with it. Whoever hides by himself knows.</summary>
sealed class ShakesHerOff : Component
{
    public const string Learnt = "HidingFromHerShown";

    const string Says = "She can't see you now: hide! Running alone won't shake her off.";
    const float Seconds = 3;

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { neighbourController: { HasLostSight: true } } || PreferenceManager.GetFunctionStatus(Learnt) != 0)
            return;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        if (HideSystem.instance is not { isHidden: true })
            Economy.Say(Says, Seconds);
    }
}
