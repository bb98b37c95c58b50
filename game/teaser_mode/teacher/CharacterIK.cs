/// <summary>Slowly lays the teacher's hands on two things, the armrests of the revolving chair,
/// and keeps them there whatever she does.</summary>
public class CharacterIK : Component
{
    /// <summary>How fast <see cref="weight"/> rises and falls, per second.</summary>
    const float Grips = 0.6f,
        LetsGo = 0.95f;

    public SceneObject? Hand_Target_R,
        Hand_Target_L;

    public bool isActiveIK;

    /// <summary>Whether the hands also take on the rotation of their targets.</summary>
    public bool FollowRotation;

    /// <summary>How far the hands have moved towards their targets, from 0 (not at all) to 1 (all the way).
    /// The second number is the limit for the first.</summary>
    public float weight,
        targetWieght = 1;

    protected override void OnFrame()
    {
        if (!isActiveIK && weight == 0)
            return;
        weight = Math.Clamp(weight + (isActiveIK ? Grips : -LetsGo) * Time.Delta, 0, targetWieght);
        Lead(Bone.RightHand, Hand_Target_R);
        Lead(Bone.LeftHand, Hand_Target_L);
    }

    void Lead(Bone hand, SceneObject? target)
    {
        if (target != null)
            Get<Figure>()!.Reaches(hand, weight > 0 ? target : null, seconds: 0, share: weight, turns: FollowRotation);
    }
}
