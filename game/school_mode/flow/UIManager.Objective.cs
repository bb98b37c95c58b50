/*
 * Shows the task at ThisLevel.taskNo on a banner, and marks a finished one with a tick at once and
 * objectiveCompleted 1.1 seconds later.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>One task at a time on a banner, for a level whose tasks follow each other.</summary>
public partial class UIManager
{
    public Label? objectiveText;
    public Image? mainObjective;
    public SceneObject? tick,
        objectiveCompleted;

    /// <summary>
    /// Without a label the right side isn't evaluated; with one, taskNo must be a valid index into
    /// the level's tasks.
    /// </summary>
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

    /// <summary>
    /// Only makes text and image opaque again: taskNo stays the same, and new text needs
    /// UpdateTaskText.
    /// </summary>
    public void loadNext()
    {
        SetTextAlpha(1);
        SetImageAlpha(1);
    }

    public void SetTextAlpha(float alpha) => objectiveText?.Color = objectiveText.Color.WithAlpha(alpha);

    public void SetImageAlpha(float alpha) => mainObjective?.Color = mainObjective.Color.WithAlpha(alpha);

    public void ObjectiveInstructorScenerio(bool state) => canvas.Active = ConstantDivadizediGame.ShowFirstTimeObjectiveIndicator = state;
}
