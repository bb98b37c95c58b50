using badStundent;
using static badStundent.InSchool;

/// <summary>Keeps a classroom lively: every half minute somebody throws a paper ball at the teacher.</summary>
public partial class KidThrowManager : Component
{
    public static KidThrowManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<KidHitReaction> classroomKids = [];
    public bool isBossMode;

    protected override void OnWake() => instance ??= this;

    protected override void OnStart() => Run(ThrowObjectAtDameVorla());

    public IEnumerator<Wait> ThrowObjectAtDameVorla()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(20, 35));
            if (isBossMode)
                ThrowInBossMode();
            else
                Chance.Of(classroomKids).ThrowObjectAtTeacher();
        }
    }

    partial void ThrowInBossMode();
}
