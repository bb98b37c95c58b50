using static badStundent.InSchool;

namespace badStundent;

/// <summary>A line in the list of tasks in the corner of the screen.</summary>
public class ObjectiveRow
{
    [Required]
    public SceneObject objective = null!;

    [Required]
    public Label objectiveTxt = null!;

    [Required]
    public Button hint = null!;

    /// <summary>The sign on the hint button which says that the hint costs an ad.</summary>
    [Required]
    public SceneObject forAd = null!;

    /// <summary>The sign which says that the hint costs nothing now.</summary>
    [Required]
    public SceneObject free = null!;
}

/// <summary>Shows the tasks on the screen.
/// When a task is finished and its prank has been seen, stops the game to show the task page.
/// Tasks that are finished shortly after each other share one page.</summary>
public class TaskPages : Component
{
    public List<ObjectiveRow> objectivesList = [];
    public MainTaskHandler? mainTaskHandler;
    public SceneObject? mainTaskPanel;

    /// <summary>How many tasks have been finished so far.</summary>
    public int totalTask;

    /// <summary>The finished tasks that haven't been on a page yet.</summary>
    readonly List<(int Row, int Done, int Needed)> news = [];

    Routine? page;

    /// <summary>How many seconds the task page waits after the last throw, and after a film,
    /// because another film may follow at once.</summary>
    const float SeenFor = 2,
        BetweenFilms = 0.05f;

    bool IsBusy =>
        IsFilming
        || Hub.isFoodFight
        || Hub.isObjectThrownByPlayer
        || Hub.isPlayerCaught
        || mainTaskPanel!.Active
        || Ui.offers.vgpPanelEnabled;

    /// <summary>True until the page of each finished task has been closed.</summary>
    public bool IsPageDue => news.Count > 0 || mainTaskPanel is { Active: true };

    bool IsLastPage => totalTask == ThisLevel.totalTasks;

    public void SetTask(int count) => mainTaskHandler!.SetTaskList(count);

    public void SetMainTaskText(string description, int index, int done, int needed) =>
        mainTaskHandler!.TaskSet(index, done, needed, description);

    public void SetTaskText(string description, int index, int done, int needed)
    {
        objectivesList[index].objective.Active = true;
        objectivesList[index].objectiveTxt.Text = TaskLine(description, done, needed);
        if (done > 0 && done < needed)
            SetMainTaskText(description, index, done, needed);
    }

    static string TaskLine(string description, int done, int needed) => string.Format("{0} \n({1}/{2})", description, done, needed);

    public void TaskComplete(string description, int index, int done, int needed)
    {
        if (++totalTask == ThisLevel.totalTasks)
            ThisLevel.Finish();
        var row = objectivesList[index];
        row.objectiveTxt.Text = description + ": done!";
        Tween.On(row.objective).Wait(0.5f).Scale(Vector3.Zero, 0.75f).InRealTime().AtEnd(() => row.objective.Active = false);
        news.Add((index, done, needed));
        // If the page of another task is still due, it waits for this prank, too.
        Stop(page);
        page = Run(ShowPage());

        IEnumerator<Wait> ShowPage()
        {
            // The victim's reaction comes first. If it was shown as a film, the page follows at once. If it came
            // any later, the player would be playing again, and the page could swallow one of his key presses.
            // While the teacher is holding the player, the screen is hidden, so nobody could close the page.
            // Everybody gets up first, because time stands still behind the page.
            var isFilmed = false;
            for (
                var calm = 0f;
                calm < (isFilmed ? BetweenFilms : SeenFor) || Hub.HelpsKidsUp(atOnce: isFilmed);
                calm = IsBusy ? 0 : calm + Time.Delta
            )
            {
                yield return Wait.NextFrame;
                isFilmed |= IsFilming;
            }
            if (Ui.isLeaving)
                yield break;
            mainTaskPanel.Switch(true);
            Ui.lessons.TaskTutorail.Switch(!PrefManagerVovAvuMode.isTaskTutorialShown);
            if (IsLastPage)
                Ui.EnableLevelCompleteCutscene();
            mainTaskHandler!.TellLeft(ThisLevel.totalTasks - totalTask);
            foreach (var task in news)
                mainTaskHandler.CompletedTask(task.Row, task.Done, task.Needed);
            news.Clear();
            Board.genericAudioSource.PlayOnce(Board.completeTask);
        }
    }

    public void CloseMainTaskPanel(SceneObject button)
    {
        Tween.On(button).Scale(new(0.9f), 0.15f).Do(Close).Scale(Vector3.One, 0.1f).InRealTime();

        void Close()
        {
            mainTaskPanel.Switch(false);
            Ui.lessons.TaskTutorialComplete();
            // She shouts at him again, which gives him time to see where she is.
            if (Teacher.IsAfterHim)
                Teacher.BreakOffChase();
            if (IsLastPage)
                Hub.TaskComplete();
        }
    }

    // -- one task at a time on a banner, for a level whose tasks follow each other

    public Label? objectiveText;
    public Image? mainObjective;
    public SceneObject? tick,
        objectiveCompleted;

    public void UpdateTaskText(int done, int needed) =>
        objectiveText?.Text = TaskLine(ThisLevel.tasks[ThisLevel.taskNo].taskDescription, done, needed);

    public void ObjectiveCompletedUI()
    {
        tick.Switch(true);
        Board.genericAudioSource.PlayOnce(Board.completeTask);
        Later(nameof(ObjectiveCompletedUIWithDelay), 1.1f);
    }

    void ObjectiveCompletedUIWithDelay()
    {
        objectiveCompleted.Switch(true);
        loadNext();
    }

    public void loadNext()
    {
        SetTextAlpha(1);
        SetImageAlpha(1);
    }

    public void SetTextAlpha(float alpha) => objectiveText?.Color = objectiveText.Color.WithAlpha(alpha);

    public void SetImageAlpha(float alpha) => mainObjective?.Color = mainObjective.Color.WithAlpha(alpha);

    public void ObjectiveInstructorScenerio(bool state)
    {
        ConstantDivadizediGame.ShowFirstTimeObjectiveIndicator = state;
        if (state)
            Ui.TurnOnUI();
        else
            Ui.TurnOffUI();
    }
}
