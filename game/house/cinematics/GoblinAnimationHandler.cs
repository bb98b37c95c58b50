/// <summary>As it comes on, the goblin begs, takes the gold, explains or stirs.</summary>
public class GoblinAnimationHandler : Component
{
    public SceneObject? goblin;
    public GoblinAnimation goblinAnimationState;

    protected override void OnEnabled() => goblin?.Get<Animator>()?.Trigger(goblinAnimationState.ToString());
}

/// <summary>The names are the triggers of his animator.</summary>
public enum GoblinAnimation
{
    AskingForGold,
    TakingGoldMedalion,
    TellingNextStep,
    TalkingWithStirring,
}
