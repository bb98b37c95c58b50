using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The task in the corner, the side quests below it, and the hint button.</summary>
public class TaskStrip : Component
{
    [Required]
    public Label objectiveText = null!,
        newObjectiveText = null!,
        remaningTask = null!,
        sideQuestObjectiveText = null!,
        sideQuestObjectiveText2 = null!;

    [Required]
    public SceneObject mainObjective = null!,
        tick = null!,
        titleCard = null!,
        newObjectiveToast = null!,
        sideQuestObjective = null!;

    /// <summary>The question asked before the ad that pays for a hint.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    [Required]
    public HintTrail trail = null!;

    /// <summary>All labels that show the level's number and its name.</summary>
    public List<Label> levelNumbers = [],
        levelTitles = [];

    Routine? taskChange;

    public void ShowTasks()
    {
        var number = LevelManager.Instance!.Number;
        levelNumbers.ForEach(label => label.Text = number == 0 ? "First steps" : $"Level {number}");
        levelTitles.ForEach(label => label.Text = ThisLevel.title);
        UpdateTaskText(ThisLevel.Current!);
        ThisLevel.sideQuestTaskDogPick?.Show();
        ThisLevel.sideQuestTasksDogAnnoy?.Show();
        sideQuestObjective.Active = ThisLevel.sideQuestTaskDogPick != null || ThisLevel.sideQuestTasksDogAnnoy != null;
    }

    public void UpdateTaskText(Tasks task)
    {
        objectiveText.Text = Line(task.taskDescription, task.done, task.needed);
        remaningTask.Text = $"{ThisLevel.tasks.IndexOf(task) + 1} of {ThisLevel.totalTasks}";
        tick.Active = task.done >= task.needed;
        newObjectiveToast.Active = false;
        if (task.done == 0)
            return;
        Pulse(mainObjective, 1.1f, times: 2);
        EndHint();
    }

    public void UpdateSideQuestTaskText(int done, int needed) =>
        sideQuestObjectiveText.Text = Line(ThisLevel.sideQuestTaskDogPick!.sideQuestTaskDescription, done, needed);

    public void UpdateSideQuestTaskText2(int done, int needed) =>
        sideQuestObjectiveText2.Text = Line(ThisLevel.sideQuestTasksDogAnnoy!.sideQuestTaskDescription, done, needed);

    static string Line(string description, int done, int needed) => $"{description} ({done}/{needed})";

    public void ObjectiveCompletedUI()
    {
        Board.Play(Board.completeTask);
        Stop(taskChange);
        SetTextAlpha(1);
        if (ThisLevel.Current != null)
            taskChange = Run(ObjectiveCompletedUIWithDelay());
    }

    /// <summary>Fades out the finished task and announces the next one. Both wait while a joke is playing.</summary>
    IEnumerator<Wait> ObjectiveCompletedUIWithDelay()
    {
        for (var seconds = 0f; seconds < 1.1f; seconds += Ui.IsPlayed ? Time.Delta : 0)
        {
            SetTextAlpha(MathF.Max(0, 1 - seconds));
            yield return Wait.NextFrame;
        }
        SetTextAlpha(1);
        UpdateTaskText(ThisLevel.Current!);
        Pulse(mainObjective, 1.15f, times: 4);
        newObjectiveText.Text = objectiveText.Text;
        newObjectiveToast.Active = true;
        Ui.plan.TeachHintLater();
    }

    void SetTextAlpha(float alpha) => objectiveText.Get<FadeGroup>()!.Alpha = alpha;

    public static void Pulse(SceneObject widget, float size, int times)
    {
        Tween.Stop(widget);
        widget.LocalScale = Vector3.One;
        Tween.On(widget).Scale(new(size), size * 0.2f, Ease.InOutSine).Loops(LoopKind.PingPong, times);
    }

    // -- the hint

    /// <summary>Tells the player how to let go of what the cat has. The message disappears when he does.</summary>
    public const string ToThrow = "Click, or press Q, to throw";

    const string Highlighted = "What you need has been highlighted!",
        TakeTheDryer = "Take her hair dryer: it bursts even the highest balloon!",
        ComeOut = "She has calmed down. Come out!",
        ComeOutFirst = $"She has calmed down. Come out, and follow {Prints}!",
        ComeOutToHer = "Come out, and I'll lead you to her!",
        ComeOutBehindHer = "Come out behind her, and scratch!",
        Stay = "Stay in here until she calms down.",
        StaySheIsNear = "Stay in here. She is still near.",
        HideHere = "Press E, and hide in the box!",
        IntoTheBox = "Hide in the box with the arrow!",
        Prints = "the paw prints",
        ToABox = Prints + " to a box, and hide!";

    /// The task during which the cat was last in a box. Hints are free in there, and stay free for the rest of that task,
    /// so that a free hint doesn't suddenly cost an ad when the cat comes out.
    Tasks? freeFor;

    /// <summary>True for the first hint, for one that helps the cat to get away from her, for one that only repeats an earlier
    /// hint or the task itself, for one that shows what the cat can already see, and for any after it has been in a box.</summary>
    public bool IsHintFree =>
        !PrefManager.isHintTutorialShown
        || IsAboutHer
        || IsHiding
        || trail.IsAnswerInView
        || ThisLevel.Current is { } task && (task == freeFor || task.taskOnHint || IsScratch(task));

    /// Whether the player needs help against her. Such help says nothing about the task.
    static bool IsAboutHer => HintTrail.MustRun || HintTrail.MustStay;

    /// Whether the task is to scratch something. The hint for such a task only repeats the task's own description, so it is free.
    static bool IsScratch(Tasks task) => task.taskDescription.Contains("Scratch");

    public void HintButtonFunction()
    {
        Board.Click();
        Report("HintButton:Tap");
        if (IsAboutHer)
        {
            // Shows that the button works, even if the dog is already telling the player to run.
            trail.ShowBox();
            trail.Lay();
            trail.Pulse();
            Teacher.LetReadAnswer();
            GiveAnswer();
        }
        // The button's own sign decides, because the player has relied on it.
        else if (Ui.buttons.HintWithoutRAd.Active)
            RewardUserHint();
        else if (ThisLevel.Current != null)
            adQuestion.Ask(() => CatAds.Rewarded("HintButton", CatAds.Lower, "HintButton", RewardUserHint));
    }

    bool asksAfterFilm;

    /// A player often asks in his box just as a film about her begins. He then gets the answer after it.
    protected override void OnFrame()
    {
        if (IsHiding)
            freeFor = ThisLevel.Current;
        asksAfterFilm |= Ui.IsFilming && IsHiding && Input.WasPressed(Ui.buttons.HintButton.Get<Button>()!.Key);
        if (!asksAfterFilm || !Ui.IsPlayed)
            return;
        asksAfterFilm = false;
        if (IsHiding && Ui.buttons.HintButton.Active)
            HintButtonFunction();
    }

    public void RewardUserHint()
    {
        PrefManager.isHintTutorialShown = true;
        if (ThisLevel.Current is not { } task)
            return;
        task.taskOnHint = true;
        PrefManager.HintedTasks |= 1 << ThisLevel.taskNo;
        // Makes room for the dog's speech bubble, which appears in the same place.
        titleCard.Active = false;
        Board.PlayHintSound();
        task.Mark();
        trail.Ask();
        if (IsScratch(task) && !IsHiding)
        {
            Say("Scratch Dame Vorla");
            Pulse(Ui.buttons.scratchBtn, 1.5f, times: 4);
        }
        if (Picker.m_Pick && trail.Target == null && !trail.IsLaid)
        {
            // Nothing else can be taken until the cat has let go of what it has.
            Say(ToThrow);
            Pulse(Ui.buttons.pickItemCanvas, 1.5f, times: 4);
        }
        else if (trail.Press == null && trail.TellAgain())
        {
            EndHint();
            Guide.Withdraw(ObjectPicker.HotAir);
        }
        else
            GiveAnswer();
        if (Teaching.Now == Lesson.Hint)
            Teaching.Teach(Lesson.None);
    }

    // -- the dog's answer when the player asks for a hint

    /// Seconds for which the dog's answer can be read, even if it is no longer true.
    const float ReadsFor = 2;

    string answer
    {
        get;
        set
        {
            field = value;
            wasCalledOut =
                IsHiding && (value is ComeOut or ComeOutFirst or ComeOutToHer or ComeOutBehindHer || wasCalledOut && value != Stay);
        }
    } = "";

    float readFor;
    bool wasHiding;

    /// True once the cat has been told that it can come out of this box. Nothing then tells it to stay, because she does nothing
    /// to the cat while she is calm.
    bool wasCalledOut;

    /// What the dog says once the cat can see whom it has to annoy.
    static readonly Dictionary<TaskKind, string> thereTheyAre = new()
    {
        [TaskKind.ScratchTeacher] = "There she is. Go up to her, and scratch!",
        [TaskKind.HitTeacher] = "There she is. Throw it at her!",
        [TaskKind.BlameDog] = "There is the dog. Smash it beside him, and hide!",
    };

    /// The hint that the dog would give now.
    string Answer
    {
        get
        {
            var turn = trail.TurnFirst;
            if (HintTrail.MustRun)
                return HintTrail.CanHideHere ? HideHere
                    : trail.Target == null ? LessonPlan.RunOrHide
                    : trail.Target.IsPlain ? IntoTheBox
                    : trail.IsLaid ? Follow(turn, ToABox)
                    : LessonPlan.RunOrHide;
            var isAboutHer = ThisLevel.Current is { kind: TaskKind.ScratchTeacher };
            if (IsHiding)
                return HintTrail.MustStay ? Stay
                    : isAboutHer && HintTrail.IsBehindHer ? ComeOutBehindHer
                    : isAboutHer && HintTrail.SeesHer ? ComeOut
                    : isAboutHer ? ComeOutToHer
                    : trail.IsSheInTheWay && !wasCalledOut ? StaySheIsNear
                    : ThisLevel.Current is { taskOnHint: true } && trail.HasWay ? ComeOutFirst
                    : ComeOut;
            if (isAboutHer && Hub.teacher.Get<Collider>() is { } her && Cat.ballontrigger.ReachesAfterTurning(her))
                return Cat.ballontrigger.Reaches(her)
                    ? "She is right here. Scratch!"
                    : Turned(turn, "She is right here. Look at her, and scratch!");
            if (trail.IsQuarryInSight)
                return Turned(turn, thereTheyAre[ThisLevel.Current!.kind]);
            if (trail.Quarry != null && !trail.IsLaid)
                return "Wait here!";
            if (isAboutHer)
                return Follow(turn, Prints + " to her!");
            if (trail.Press is { } press)
                return Turned(turn, $"It is right here. {press}");
            if (trail.Jump is { } jump)
                return Turned(turn, jump.says);
            return trail.IsAlmostThere ? Turned(turn, "It is right here. Come closer!")
                : trail.Target is { IsOutlined: true } seen
                    ? seen.Get<PickableItem>() is { itemName: ItemsEnums.Blower } ? TakeTheDryer
                        : Highlighted
                : trail.IsLaid ? Follow(turn, Prints + "!")
                // There is a way to everything, unless the cat has to let go of something first.
                : ToThrow;

            static string Turned(string? turn, string says) => turn == null ? says : $"{turn}. {says}";
            static string Follow(string? turn, string prints) => turn == null ? $"Follow {prints}" : $"{turn}, and follow {prints}";
        }
    }

    void GiveAnswer()
    {
        answer = Answer;
        readFor = 0;
        wasHiding = IsHiding;
        Guide.Answer(answer);
    }

    /// <summary>If the dog's hint is no longer true, replaces it before the player can read it, or removes it once he has.</summary>
    /// <param name="seconds">Seconds since the last call.</param>
    public void CheckAnswer(float seconds)
    {
        if (!Guide.IsSaying(answer))
            return;
        // The player can't read the dog's hint during a film. Afterwards it is brought up to date, and he gets the full time to read it.
        if (!Ui.IsPlayed)
        {
            readFor = 0;
            return;
        }
        // If the hint was only about getting away from her, it ends once the cat is out of danger and out of its box.
        if (!IsAboutHer && !IsHiding && ThisLevel.Current is not { taskOnHint: true })
        {
            EndHint();
            return;
        }
        // She and the dog walk about, so what he says about them is brought up to date all the time.
        // Nobody should look for prints that have gone.
        if (readFor == 0 || trail.Quarry != null || !IsHiding && !trail.IsLaid && answer.Contains(Prints))
            Guide.text.Text = answer = Answer;
        if (Guide.ChatBubbleParent.LocalScale.X > 0.5f)
            readFor += seconds;
        var hasJustHidden = IsHiding && !wasHiding;
        if (readFor <= ReadsFor && !hasJustHidden || answer == Answer)
            return;
        // In its box, the cat waits to be told that it can come out. On the way there, it needs the newest directions.
        if (IsHiding || HintTrail.MustRun)
            GiveAnswer();
        else
            EndHint();
    }

    /// <summary>Removes the dog's hint because it is no longer needed or no longer true.</summary>
    public void EndHint()
    {
        Guide.Withdraw(answer);
        answer = "";
    }
}
