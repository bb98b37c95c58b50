using Gloomhall_5;
using static InLevel;

/// <summary>A thrown thing that the teacher feels. It hits her only once, and then it is gone.</summary>
public class ItemHitReaction : Component
{
    public ItemCollection? myItem;
    public AudioSource? hitSource;

    /// <summary>What the teacher says when the thing hits her face or her body.</summary>
    public AudioClip[] propHitOnFaceDialogue = [],
        propHitOnBodyDialogue = [];

    public Enemy_States[] animationsOnFaceHit = [],
        animationsOnBodyHit = [];

    /// <summary>Templates of the punchlines for a hit on her face or body: the thrown thing bursts, sticks or bounces off.</summary>
    [Required]
    public SceneObject onFace = null!,
        onBody = null!;

    public bool IsObjectHit;

    /// <summary>Whether the thing is flying fast enough and hasn't hit her yet.</summary>
    public bool canImpactTeacher;

    /// <summary>True if she feels the thing on her body too, and not only in her face.</summary>
    public virtual bool IsFeltOnBody => true;

    /// <summary>Whether a hit would hurt her now.</summary>
    public virtual bool IsFelt => !IsDrugged;

    /// If a potion has put her to sleep, nothing wakes her.
    static bool IsDrugged => Teacher.enemyAnimationEvents.isSleeping && Teacher.Doing != Doing.Working;

    protected static NeighbourController Teacher => Hub.neighbourController;
    protected static WayPointMovement? Route => Teacher.wayPointMovement;

    protected override void OnEnabled() => myItem = Get<ItemCollection>();

    protected override void ContactBegan(Collider other)
    {
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi || !myItem.Exists())
            return;
        if (IsDrugged)
            return;
        canImpactTeacher = myItem.IsItemInThrowState && !IsObjectHit;
        if (Teacher.enemyAnimationEvents.isSleeping && canImpactTeacher && other.Tag is (Constant.TAG.BODY or Constant.TAG.FACE))
            Teacher.WakeUp();
    }

    protected void Speak(AudioClip[] lines)
    {
        if (lines.Length > 0)
            Teacher.SayAloud(Teacher.lipSyncReference, Chance.Of(lines));
    }

    protected static void Play(Enemy_States[] states)
    {
        if (states.Length > 0)
            Teacher.animationController.ChangeAnimationState(Chance.Of(states));
    }

    protected static void SetFaceLayer(float weight)
    {
        if (Teacher is { animationController: { } front } she)
            she.Run(front.ChangeLayerWeights(AnimationLayerNames.FaceLayer, weight, 0));
    }

    /// <summary>Turns her, after her flinch, towards where the thing came from.</summary>
    protected static void TurnToPlayer()
    {
        if (Hub.player is not { } player)
            return;
        var (_, yaw) = Turn.PitchYaw(player.Position - Teacher.Position);
        Tween.Rotate(Teacher.Object, new(0, yaw, 0), new() { Time = 0.4f, Delay = 0.45f });
    }

    /// <summary>Plays the hit's punchline on an object of its own, because the thrown thing itself is gone.</summary>
    protected void ShowHit(Collider where)
    {
        if ((where.Tag == Constant.TAG.FACE ? onFace : onBody) is not { } template)
            return;
        var film = template.Clone(null, Teacher.Position, Teacher.Rotation).Get<Punchline>()!;
        film.camera = Teacher.throwFilm.lens;
        film.PlayOn(film.Object);
        Teacher.throwFilm.Hits();
        film.Object.Destroy(film.seconds + 0.1f);
    }

    protected void EndWithHit()
    {
        IsObjectHit = true;
        hitSource?.Play();
        Object.Destroy();
    }
}
