using System.Numerics;

namespace Engine;

/// <summary>
/// A body with bones. An animator or clip player on the same object poses it; models show it, and whatever hangs on a bone moves with it.
/// </summary>
/// <remarks>
/// Each step: the pose puts the bones and the objects on them in place; then OnLateFrame can turn those objects, which
/// turns the bones with everything they carry. The vertices of the models are only computed while the models are being drawn.
/// </remarks>
public sealed class Figure : Component
{
    public Skeleton? Skeleton;

    /// <summary>The face that shows the pose's mood and speaks.</summary>
    public Face? Face;

    /// <summary>What the eyes and the head turn towards. If null, they follow the pose.</summary>
    public SceneObject? LooksAt;

    /// <summary>True if the trunk turns too, to look at things behind the back.</summary>
    public bool LooksOverShoulder;

    /// <summary>Metres from the head bone to the top of the hair or hat: cameras keep that much in the picture.</summary>
    public float HeadHeight = 0.45f;

    /// <summary>Models are kept up to date for this many steps after they were last drawn.</summary>
    const int StepsWatched = 5;

    static readonly List<Figure> posed = [];

    readonly List<OnBone> mounts = [];
    List<SkinnedModel> models = [];
    Joints? joints;
    readonly Liveliness life = new();
    readonly Gaze gaze = new();
    readonly List<Reach> reaches = [];
    Matrix4x4[] skin = [],
        earlierSkin = [];
    IPosesFigure? poser;
    int drawnAt = -StepsWatched,
        writtenAt = -1,
        solvedIn = -1;

    bool IsYoung => Face?.Shape is { IsYoung: true };

    bool IsWatched => Photographer.IsWatching || Time.Step - drawnAt < StepsWatched;

    /// <summary>Returns an object that follows a bone. It is created on the first call.</summary>
    public SceneObject? BoneObject(string name)
    {
        if (Object.Child(name) is { } known)
            return known;
        if (Skeleton == null || !Enum.TryParse<Bone>(name, out var bone))
            return null;
        var made = new SceneObject(name);
        made.Add(new OnBone { Bone = bone });
        made.SetParent(Object, keepWorldPose: false);
        Gather();
        Solve();
        return made;
    }

    /// <summary>Lays a palm, a sole or a paw on a point and keeps it there, as far as the limb reaches, whatever the pose says.</summary>
    /// <param name="goal">Null gives the limb back to the pose.</param>
    /// <param name="at">The point, in the goal's own space.</param>
    /// <param name="share">How far the limb goes from its place in the pose (0) to the point (1).</param>
    /// <param name="turns">True if the limb also turns with the goal:
    /// a hand's fingers point where the goal faces, with the thumb up.</param>
    public void Reaches(Bone limb, SceneObject? goal, Vector3 at = default, float seconds = 0.25f, float share = 1, bool turns = false)
    {
        if (Skeleton == null || limb is not (Bone.LeftHand or Bone.RightHand or Bone.LeftFoot or Bone.RightFoot))
            throw new ArgumentException($"{Object.Path} can't reach with {limb}: only hands, feet and paws do");
        ReachOf(limb).Begin(goal, at, seconds, share, turns);
    }

    Reach ReachOf(Bone limb)
    {
        foreach (var reach in reaches)
            if (reach.Limb == limb)
                return reach;
        reaches.Add(new(limb));
        return reaches[^1];
    }

    /// <summary>Gives all limbs back to the pose.</summary>
    public void LetsGo(float seconds = 0.2f)
    {
        foreach (var reach in reaches)
            reach.Begin(null, default, seconds);
    }

    /// <summary>Puts a body that isn't in any scene into a pose, to take its picture. Returns the centre of its face.</summary>
    public Vector3 Strike(Pose pose)
    {
        var struck = new Joints(Skeleton!);
        var values = (IsYoung ? pose.Young : pose).Values.ToArray();
        Face?.Show(values);
        Skeleton!.Solve(values, struck);
        var bones = new Matrix4x4[(int)Bone.Count];
        struck.WriteSkin(bones);
        foreach (var model in Object.AllInChildren<SkinnedModel>())
            model.Bones = bones;
        Gather();
        foreach (var mount in mounts)
            mount.Follow(Skeleton, struck);
        return struck.At(Bone.Jaw);
    }

    protected internal override void OnWake()
    {
        Gather();
        poser = Get<IPosesFigure>();
        models = Object.AllInChildren<SkinnedModel>();
        skin = new Matrix4x4[(int)Bone.Count];
        earlierSkin = new Matrix4x4[(int)Bone.Count];
        foreach (var model in models)
        {
            model.Drawn = Draw;
            model.Bones = skin;
            model.EarlierBones = earlierSkin;
        }
    }

    void Gather()
    {
        mounts.Clear();
        foreach (var child in Object.ChildList)
            if (child.Get<OnBone>() is { } mount)
                mounts.Add(mount);
        // Bones that carry others come first.
        mounts.Sort(static (a, b) => a.Bone.CompareTo(b.Bone));
    }

    // -- in each step

    /// <summary>Poses the body if anything depends on its pose.</summary>
    internal void Step()
    {
        if (!IsWatched && !mounts.Exists(static m => m.CarriesSomething))
            return;
        Solve();
        posed.Add(this);
    }

    /// <summary>Lets the bones follow the free physics bodies attached to them, while nothing else poses the figure.</summary>
    internal void FollowBodies()
    {
        if (solvedIn == Time.Step || !mounts.Exists(static m => m.IsLimp))
            return;
        Solve();
        posed.Add(this);
    }

    void Solve()
    {
        solvedIn = Time.Step;
        if (Skeleton == null)
            return;
        joints ??= new(Skeleton);
        Span<float> pose = stackalloc float[Channels.Count];
        poser?.Pose(pose, IsYoung);
        gaze.Add(
            pose,
            LooksAt.Exists() ? Object.ToLocalPoint(LooksAt.Position) - joints.At(Bone.Head) : null,
            LooksOverShoulder,
            Time.Delta
        );
        if (IsWatched)
        {
            life.Add(pose, Object.ToWorldPoint(joints.At(Bone.Head)), Object.Rotation);
            Face?.Show(pose);
        }
        Skeleton.Solve(pose, joints);
        reaches.RemoveAll(static reach => reach.IsOver);
        foreach (var reach in reaches)
            reach.Add(pose, Skeleton, joints, Object);
        foreach (var reach in reaches)
            reach.Turn(Skeleton, joints, Object);
        var isLimp = false;
        foreach (var mount in mounts)
            isLimp |= mount.LeadBone(Skeleton, joints);
        if (isLimp)
            Skeleton.Even(joints);
        foreach (var mount in mounts)
            mount.Follow(Skeleton, joints);
    }

    /// <summary>Runs after all calls of OnLateFrame, and turns the bones whose objects were turned there.</summary>
    internal static void FinishStep()
    {
        foreach (var figure in posed)
            if (!figure.IsDestroyed)
                figure.Finish();
        posed.Clear();
    }

    void Finish()
    {
        if (Skeleton == null || joints == null)
            return;
        var turned = false;
        foreach (var mount in mounts)
            turned |= mount.TurnBone(joints);
        if (turned)
            foreach (var mount in mounts)
                mount.Follow(Skeleton, joints);
        if (!IsWatched)
            return;

        skin.CopyTo(earlierSkin, 0);
        joints.WriteSkin(skin);
        if (writtenAt < Time.Step - 1)
            skin.CopyTo(earlierSkin, 0);
        writtenAt = Time.Step;
    }

    /// Brings the body up to date if it hasn't been drawn for a while.
    void Draw()
    {
        drawnAt = Time.Step;
        if (writtenAt >= Time.Step - 1 && writtenAt >= 0)
            return;
        Solve();
        Finish();
    }
}

/// <summary>Chooses the pose of a figure.</summary>
interface IPosesFigure
{
    /// <param name="young">True if the figure's face shows expressions the way children do.</param>
    void Pose(Span<float> pose, bool young);
}
