/// <summary>When switched on, makes the goblin beg, take the gold, explain or stir.</summary>
public class GoblinAnimationHandler : Component
{
    public SceneObject? goblin;
    public GoblinAnimation goblinAnimationState;

    protected override void OnEnabled() => goblin?.Get<Animator>()?.Trigger(goblinAnimationState.ToString());
}

/// <summary>The names are the triggers of the goblin's animator.</summary>
public enum GoblinAnimation
{
    AskingForGold,
    TakingGoldMedalion,
    TellingNextStep,
    TalkingWithStirring,
}
