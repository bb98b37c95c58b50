/// <summary>Lays her hands on two things, slowly, and keeps them there whatever she does.</summary>
public class CharacterIK : Component
{
    /// <summary>What <see cref="weight"/> gains and loses in a second.</summary>
    const float Grips = 0.6f,
        LetsGo = 0.95f;

    public SceneObject? Hand_Target_R,
        Hand_Target_L;

    public bool isActiveIK;

    /// <summary>The hands are turned as the two things are, too.</summary>
    public bool FollowRotation;

    /// <summary>How much of the way the hands have gone, and how much they are to go.</summary>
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
