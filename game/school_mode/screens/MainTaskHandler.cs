/*
 * Runs the task page: one row per task with a bar and a count, plus an experience bar kept in
 * PrefManagerVovAvuMode. SetTaskList chooses the visible rows and TaskSet fills one in at once.
 * CompletedTask instead animates the row from its present fill, and when the task is full it goes
 * on to Tick, which in turn calls CompleteFiller for the experience. The animations run in real
 * time, so they still move while the game stands still behind the page.
 */
using static badStundent.InSchool;

/// <summary>A line on the task page.</summary>
public class ObjectiveUI
{
    [Required]
    public SceneObject bg = null!,
        completed = null!,
        xp = null!;

    [Required]
    public Image filler = null!;

    [Required]
    public Label description = null!,
        task = null!;
}

/// <summary>The task page. A finished task fills its bar and is ticked off, and the experience bar gains a quarter.</summary>
public class MainTaskHandler : Component
{
    /// <summary>The headings for no, one and two remaining tasks.</summary>
    static readonly string[] headings = ["Well done!", "One to go!", "Two to go!"];

    [Required]
    public Image fillerImage = null!;

    [Required]
    public Label fillerText = null!,
        heading = null!;

    [Required]
    public SceneObject container = null!;

    public Color completeDescriptionColor,
        taskColor;
    public List<ObjectiveUI> objectivesList = [];

    protected override void OnStart() => ShowExperience(PrefManagerVovAvuMode.ExperiencePoints);

    public void SetTaskList(int count)
    {
        for (var row = 0; row < objectivesList.Count; row++)
            objectivesList[row].bg.Active = row < count;
    }

    /// <summary>
    /// Total must not be zero. The cast keeps the fraction: 1 of 4 fills 0.25 of the bar, where
    /// whole-number division would give 0.
    /// </summary>
    public void TaskSet(int row, int done, int total, string description)
    {
        var line = objectivesList[row];
        line.bg.Active = line.xp.Active = true;
        line.description.Text = description;
        line.task.Text = $"{done}/{total}";
        line.filler.FillAmount = done / (float)total;
    }

    /// <summary>
    /// Accepts 0 to 2 only, since the number is the index into the headings; 3 would throw.
    /// </summary>
    public void TellLeft(int tasks) => heading.Text = headings[tasks];

    public void CompletedTask(int row, int done, int total)
    {
        var line = objectivesList[row];
        Tween
            .On(container)
            .Scale(Vector3.One, 1, Ease.OutBack)
            .Do(() => line.task.Text = $"{done}/{total}")
            .Value(line.filler.FillAmount, done / (float)total, fill => line.filler.FillAmount = fill, 1.5f)
            .InRealTime()
            .AtEnd(() =>
            {
                Board.genericAudioSource.PlayOnce(Board.completeTask);
                // A partly done task, such as 2 of 3, only moves its bar. Reaching the total is
                // what earns the tick and the experience.
                if (done == total)
                    Tick(line);
            });
    }

    void Tick(ObjectiveUI line)
    {
        line.xp.Active = false;
        line.completed.Active = true;
        // Starts from zero size so that the tick can grow to full size in the tween below.
        line.completed.LocalScale = default;
        Tween.On(line.completed).Scale(Vector3.One, 0.75f, Ease.OutBack).InRealTime();
        line.description.Color = completeDescriptionColor;
        line.task.Color = taskColor;
        line.task.Text = "Completed";
        CompleteFiller();
    }

    public void CompleteFiller()
    {
        var before = PrefManagerVovAvuMode.ExperiencePoints;
        var after = MathF.Min(before + 0.25f, 1);
        // A full bar is stored as 0 but still shown as full: from 0.75 the page ends on 100/100,
        // and the next OnStart shows 0/100. Storing before the tween lets a second task finished
        // on the same page start from the new value.
        PrefManagerVovAvuMode.ExperiencePoints = after == 1 ? 0 : after;
        Tween.On(Object).Value(before, after, fill => fillerImage.FillAmount = fill, 0.25f).InRealTime().AtEnd(() => ShowExperience(after));
    }

    void ShowExperience(float fill)
    {
        fillerImage.FillAmount = fill;
        fillerText.Text = fill * 100 + "/100";
    }
}
