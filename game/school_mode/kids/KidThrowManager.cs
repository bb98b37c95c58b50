/// <summary>Keeps a classroom lively: every half minute, a classmate throws a paper ball at the teacher.
/// In the boss fight, she does the throwing.</summary>
public class KidThrowManager : Component
{
    public static KidThrowManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<KidHitReaction> classroomKids = [],
        classroomKids_BossMode = [];

    [Required]
    public SceneObject bossModeKidsObject = null!;

    [Required]
    public BossModeItemSpawner bossModeItemSpawner = null!;
    public bool isBossMode;

    protected override void OnWake() => instance ??= this;

    protected override void OnStart() => Run(ThrowObjectAtDameVorla());

    public IEnumerator<Wait> ThrowObjectAtDameVorla()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(20, 35));
            if (isBossMode)
                badStundent.InSchool.Teacher.ThrowObjectAtKid();
            else if (!PrefManagerVovAvuMode.IsMiniGameTutorial)
                Chance.Of(classroomKids).ThrowObjectAtTeacher();
        }
    }

    /// <summary>Starts the boss fight for the class: most classmates leave, and the rest run about.</summary>
    public void SetupKidsForBossLevel()
    {
        isBossMode = bossModeKidsObject.Active = true;
        Run(bossModeItemSpawner.SpawnRandomItem());
        foreach (var kid in classroomKids)
            if (classroomKids_BossMode.Contains(kid))
                kid.MiniGameKidRun();
            else
                kid.kidLocomotion.Object.Active = false;
    }
}
