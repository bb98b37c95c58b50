namespace badStundent;

/// <summary>Shortcuts to what all parts of a running school scene need. They work in both of the school's scenes.</summary>
public static class InSchool
{
    public const string PlayerTag = "Player",
        KidTag = "KidAI",
        TeacherTag = "DameVorla",
        TeacherBodyTag = "DameVorlaNormal",
        BullyTag = "Bully",
        ChairTag = "Chair",
        FloorTag = "Floor";

    public static GameManager Hub => GameManager.instance!;
    public static UIManager Ui => UIManager.instance!;
    public static SoundManagerdivAdizedi Board => SoundManagerdivAdizedi.instance!;
    public static GameplayBgMusic Band => GameplayBgMusic.instance!;
    public static LevelData ThisLevel => LevelManager.Instance!.currentLevel;
    public static AiLocomotion Teacher => Hub.teacherAiLocomotion;
    public static ThrowObject Thrower => Hub.player.Get<ThrowObject>()!;

    public static bool IsBossFight => KidThrowManager.instance is { isBossMode: true };
    public static bool IsMiniGame => Scenes.Active == ConstantDivadizediGame.miniGamemode;

    /// <summary>True while a film, a close-up or a card fills the screen.
    /// During that time, the teacher doesn't chase the player, nothing is offered, and no page opens.</summary>
    public static bool IsFilming =>
        SchoolFilm.Current != null || Hub.closeUp.IsOn || Hub.IsTimeSkipped || Hub.kidCutsceneManager?.cutsceneActive() == true;

    /// <summary>
    /// True from the moment of a throw until its film is over and the page of a finished task is closed.
    /// No ad or offer may appear in the meantime.
    /// </summary>
    public static bool IsPrankOn => IsFilming || Hub.isObjectThrownByPlayer || Ui.tasks.IsPageDue;

    /// <summary>Reports the events to the analytics service, in this order.</summary>
    public static void Report(params ReadOnlySpan<string> events)
    {
        foreach (var each in events)
            ConstantDivadizediGame.LogDesignEvent(each);
    }

    /// <summary>Returns the classmate that a collider belongs to, or null.</summary>
    public static KidHitReaction? KidOf(Collider touched) => touched.Tag == KidTag ? touched.InParents<AiLocomotionKid>()?.Reaction : null;

    public static SceneObject FaceOf(SceneObject somebody) => somebody.InChildren<Figure>()!.Object.Child("FaceFront")!;

    /// <summary>Plays a state on the layer above walking and carrying. The state "Movement" lets those show through.</summary>
    public static void Act(this Animator animator, string state) => animator.Play(state, ActingLayer);

    public static string Acting(this Animator animator) => animator.State(ActingLayer);

    const int ActingLayer = 2;

    /// <summary>Turns a character towards a position without tipping him over.</summary>
    public static void Face(this SceneObject somebody, Vector3 place, float seconds = 0.1f)
    {
        var way = (place - somebody.Position) with { Y = 0 };
        if (way.LengthSquared() > 1e-10f)
            somebody.TurnTo(Turn.PitchYaw(way).Yaw, seconds);
    }

    public static void TurnTo(this SceneObject somebody, float yaw, float seconds)
    {
        Tween.Stop(somebody, TweenKind.Rotate);
        if (seconds > 0)
            Tween.Rotate(somebody, new(0, Turn.Positive(yaw), 0), new() { Time = seconds, Ease = Ease.OutQuad });
        else
            somebody.Rotation = Turn.Yaw(yaw);
    }

    public static void Glide(this SceneObject somebody, Vector3 to, float seconds) =>
        Tween.Move(somebody, to, new() { Time = seconds, Ease = Ease.OutQuad });

    /// <summary>Restarts an effect, or shows it if it is hidden.</summary>
    public static void Flash(this SceneObject? effect)
    {
        effect.Switch(false);
        effect.Switch(true);
    }

    /// <summary>Plays a clip instead of whatever the source is playing.</summary>
    public static void Play(this AudioSource source, AudioClip? clip, bool loop = false)
    {
        source.Stop();
        source.Clip = clip;
        source.Loop = loop;
        source.Play();
    }

    public static float DegreesBetween(Quaternion one, Quaternion other) =>
        float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(one, other)))));

    /// <summary>Returns a direction, tilted upwards by the given number of degrees.</summary>
    public static Vector3 Lobbed(Vector3 direction, float degrees, Vector3? up = null)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return (direction.LengthSquared() > 1e-10f ? Vector3.Normalize(direction) : default) * cos + (up ?? Vector3.UnitY) * sin;
    }

    /// <summary>Calls <paramref name="then"/> after a delay, unless the component's object has gone by then.</summary>
    public static void After(this Component host, float seconds, Action then) => host.Run(Delayed(seconds, then));

    /// <summary>Calls <paramref name="then"/> as soon as no film fills the screen.</summary>
    public static void AfterFilm(this Component host, Action then) => host.Run(Unfilmed(then));

    static IEnumerator<Wait> Unfilmed(Action then)
    {
        while (IsFilming)
            yield return Wait.NextFrame;
        then();
    }

    static IEnumerator<Wait> Delayed(float seconds, Action then)
    {
        yield return Wait.Seconds(seconds);
        then();
    }
}
