/// <summary>Lays her hands on two things, slowly, and keeps them there whatever she does.</summary>
public class CharacterIK : Component
{
    const float SecondsToReach = 1 / 0.6f,
        SecondsToLetGo = 1 / 0.95f;

    public SceneObject? Hand_Target_R,
        Hand_Target_L;

    public bool isActiveIK;

    bool holds;

    protected override void OnFrame()
    {
        if (holds == isActiveIK)
            return;
        holds = isActiveIK;
        Lead(Bone.RightHand, Hand_Target_R);
        Lead(Bone.LeftHand, Hand_Target_L);
    }

    void Lead(Bone hand, SceneObject? target) =>
        Get<Figure>()!.Reaches(hand, holds ? target : null, seconds: holds ? SecondsToReach : SecondsToLetGo);
}
