namespace PullTheString;

/// <summary>
/// What can happen to a character. Any mishap that befalls a child loses the level; the Dame and the gorilla merely stop being a danger.
/// </summary>
public enum Mishap
{
    Soaked,
    Slimed,
    Burnt,
    Bonked,
    Stung,
    Caked,
    Blasted,
    Spiked,
    Pecked,
    Punched,
    Caught,

    /// <summary>The Dame got the coins.</summary>
    Robbed,

    /// <summary>The gorilla got his banana.</summary>
    Fed,
}

/// <summary>A character in a pin puzzle of the newer kind. He walks to what he wants as soon as no wall or pin is in the way,
/// no matter what dangers lie on the floor.</summary>
public sealed class Actor : Component, IHearsDrops
{
    /// <summary>The height at which he looks for walls, and how far he can reach, in metres.</summary>
    const float Chest = 0.75f,
        Reach = 0.95f;

    /// <summary>How many drops make a mishap. Fewer are a mere splash.</summary>
    const int Enough = 4;

    /// <summary>What he does when he first sees his goal, and how he then moves towards it.</summary>
    public AnimState Starts = AnimState.idle,
        Goes = AnimState.walk;
    public float StartsFor;
    public AudioClip? Call;

    readonly int[] drops = new int[Enum.GetValues<Mishap>().Length];
    readonly HashSet<Mishap> suffered = [];
    Referee? referee;
    CharacterControl control = null!;
    SceneObject? goal;
    WayPoint? errand;

    public Characters Who => control.playerType;
    public bool IsChild => Who is not (Characters.TEACHER or Characters.GORILLA);
    public bool IsOut => suffered.Count > 0;
    public bool IsWalking => errand is { isReached: false };

    public bool HasSuffered(Mishap mishap) => suffered.Contains(mishap);

    public Actor Joins(Referee level)
    {
        referee = level;
        control = Get<CharacterControl>()!;
        return this;
    }

    protected override void OnFrame()
    {
        if (referee is not { IsOver: false } || IsOut)
            return;
        control.animator.Set("State", control.isCharacterGrounded ? control.currentAnimState : (int)AnimState.fall);
        if (!control.isCharacterGrounded)
        {
            Lead();
            return;
        }
        var wanted = referee.GoalOf(this);
        if (
            wanted != null
            && IsLevelWith(wanted)
            && MathF.Abs(wanted.Position.X - Position.X) < (wanted == referee.Door ? Reach / 2 : Reach)
        )
            referee.Reached(this, wanted);
        if (referee.IsOver)
            return;
        if (wanted != goal || !IsWalking)
            SetOut(wanted);
        Lead();
    }

    public bool IsLevelWith(SceneObject other) => other.Position.Y - Position.Y is > -0.9f and < 0.9f;

    public bool CanWalkTo(SceneObject other)
    {
        var way = other.Position.X - Position.X;
        return Physics.Ray(Position + new Vector3(0, Chest, 0), new(way, 0, 0), MathF.Abs(way), control.GroundLayer) == null;
    }

    // -- walking

    void SetOut(SceneObject? to)
    {
        var isNew = to != goal;
        goal = to;
        // If he is right above or below his goal, he can only wait.
        if (to == null || MathF.Abs(to.Position.X - Position.X) < 0.4f)
        {
            if (isNew && errand != null)
                Ends(AnimState.idle);
            return;
        }
        Halt();
        errand = referee!.Errand.Clone(referee.Object).Get<WayPoint>()!;
        errand.playerType = Who;
        errand.animBeforeStartReach = Starts;
        errand.waitBeforeStart = StartsFor;
        errand.animDuringReach = Goes;
        errand.characterFaceType = to.Position.X > Position.X ? CharacterMoveType.FaceTargetRight : CharacterMoveType.FaceTargetLeft;
        Lead();
        errand.Object.Active = true;
        Say(Call);
    }

    /// <summary>Keeps the waypoint at his own height, so that he walks horizontally and falls vertically.</summary>
    void Lead()
    {
        if (IsWalking && goal.Exists())
            errand!.Position = Position with { X = goal.Position.X };
    }

    void Halt()
    {
        if (errand != null)
            World.RemoveNow(errand.Object);
        errand = control.destinationPoint = null;
    }

    /// <summary>Stops and turns to the player, unless he is in the middle of a mishap or is hitting somebody.</summary>
    public void Ends(AnimState with)
    {
        if (IsOut || IsPending())
            return;
        Halt();
        control.setAnimatorStates((int)with);
        control.PlayerRotation((int)CharacterMoveType.FaceCamera);
    }

    public void Strikes(Actor prey)
    {
        Halt();
        goal = null;
        control.setAnimatorStates((int)(Who == Characters.GORILLA ? AnimState.GorillaHit : AnimState.catchAnim));
        control.PlayerRotation(prey.Position.X > Position.X ? 120 : -120);
        Later(nameof(Recover), 1.2f);
    }

    void Recover()
    {
        if (!IsWalking)
            Ends(referee!.IsOver ? AnimState.BouqueAnim : AnimState.idle);
    }

    // -- mishaps

    public void Suffer(Mishap mishap)
    {
        if (referee == null || referee.IsOver && !IsOut && IsChild || !suffered.Add(mishap))
            return;
        Halt();
        var gag = referee.Befell(this, mishap);
        control.setAnimatorStates((int)gag.Does);
        control.PlayerRotation((int)CharacterMoveType.FaceCamera);
        Say(gag.Voice);
    }

    /// <summary>From now on he wears the hive on his head, so the fallen one disappears.</summary>
    public void MeetHive()
    {
        Suffer(Mishap.Stung);
        referee?.Object.Children.FirstOrDefault(thing => thing.Layer == PinLayers.GeneralItems)?.Destroy();
    }

    public void TakeCoin() => referee?.CoinTaken(this);

    /// <summary>Lava and slime harm him wherever they touch him. For water and stones, see <see cref="Crown"/>.</summary>
    public void Touched(Drop drop)
    {
        if (drop.Tag is PinTags.Lava or PinTags.Paint)
            Count(drop.Tag == PinTags.Lava ? Mishap.Burnt : Mishap.Slimed);
    }

    public void Count(Mishap mishap)
    {
        if (++drops[(int)mishap] == Enough)
            Suffer(mishap);
    }

    void Say(AudioClip? line)
    {
        if (line != null && PreferenceHandler.IsSoundOn)
            Get<Speech>()!.Say(line);
    }
}
