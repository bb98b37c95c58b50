using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Brings the saved level into the house and puts everybody in place.</summary>
public class LevelManager : Component
{
    public static LevelManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    [Fresh]
    public LevelData currentLevel = null!;

    /// <summary>The number of the current level; 0 is the lesson.</summary>
    public int Number { get; private set; }

    protected override void OnWake() => Instance = this;

    protected override void OnStart()
    {
        LoadLevel(PrefManager.LevelNumber);
        Ui.Begin();
    }

    public void LoadLevel(int number)
    {
        currentLevel.IfExists()?.Object.Destroy();
        // The saved number can be too high: earlier versions saved the school's level under the same key, and the school has more levels.
        Number = PrefManager.IsTutorialLevel ? (Math.Max(number, 1) - 1) % ConstantCat.totalLevels + 1 : 0;
        currentLevel = Resources.Clone(Number == 0 ? "Tutorial" : $"Level {Number}")!.Get<LevelData>()!;
        if (Number == 0)
            Report("Tutorial1:Start");
        if (currentLevel.isDogLevel)
            PrefManager.EnableDog = true;
        var left = ConstantCat.LeftAt?.Level == Number ? ConstantCat.LeftAt : null;
        if (left != null)
        {
            currentLevel.taskNo = left.Value.Task;
            currentLevel.Current!.done = left.Value.Done;
        }
        ConstantCat.LeftAt = null;
        foreach (var (i, task) in currentLevel.tasks.Index())
            task.taskOnHint = (PrefManager.HintedTasks >> i & 1) == 1;
        currentLevel.Current?.Begin();
        Ui.tasks.ShowTasks();
        PlaceCat();
        if (left != null)
        {
            Cat.Position = left.Value.Place;
            Cat.FaceTheRoom();
        }
        PlaceTeacher();
    }

    public void PlaceCat() => Cat.Place(currentLevel.playerSpawnPoint);

    public void PlaceTeacher() => Hub.teacher.MoveTo(currentLevel.teacherSpawnPoint.Position, currentLevel.teacherSpawnPoint.Rotation);
}
