using static badStundent.InSchool;

namespace badStundent;

// csharpier-ignore
public enum TaskProp
{
    Nada,
    Book,
    Tray,
    Soda,
    Chalk,
    Crayon,
    HandToy,
    SandBucket,
    Bag,
    ThinkBubble,
}

/// <summary>Gives a classmate the object that goes with his activity, such as a book for reading or chalk for the blackboard.</summary>
public class TaskAnimationPropHandler : Component
{
    /// <summary>The object for each state of the animator, by the state's name.</summary>
    public Dictionary<string, TaskProp> propToOn = [];

    /// <summary>The states that he leaves at once if there is no chair beneath him.</summary>
    public List<string> chairCheck = [];

    KidHitReaction Kid => Get<KidHitReaction>()!;

    protected override void OnWake()
    {
        Get<Animator>()!.Entered += (_, state) => Begin(state);
        Get<Animator>()!.Left += (_, state) => Toggle(state, false);
    }

    void Begin(string state)
    {
        Toggle(state, true);
        if (chairCheck.Contains(state))
            FeelForChair(state);
    }

    // This is a separate method because otherwise Begin would allocate memory for the delayed call whenever any child enters a state.
    void FeelForChair(string state) =>
        this.After(
            0.1f,
            () =>
            {
                if (Kid.anim.Acting() == state && !Kid.kidLocomotion.isChairBeneath)
                    Kid.RestartKidAI();
            }
        );

    void Toggle(string state, bool on)
    {
        if (!propToOn.TryGetValue(state, out var prop))
            return;
        Action<bool>? toggle = prop switch
        {
            TaskProp.Book => Kid.ToggleInHandBook,
            TaskProp.Tray => Kid.ToggleInHandTray,
            TaskProp.Soda => Kid.ToggleInHandSoda,
            TaskProp.Chalk => Kid.ToggleInHandChalk,
            TaskProp.Crayon => Kid.ToggleInHandCrayone,
            TaskProp.HandToy => Kid.ToggleInHandToy,
            TaskProp.SandBucket => Kid.ActivatePlayAreaItem,
            TaskProp.Bag => Kid.ToggleInHandBag,
            TaskProp.ThinkBubble => Kid.ToggleThinkBubble,
            _ => null,
        };
        toggle?.Invoke(on);
        if (prop == TaskProp.Chalk && on)
            Hub.ShowBlackBoardImages();
    }
}
