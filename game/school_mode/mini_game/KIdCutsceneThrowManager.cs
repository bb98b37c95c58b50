using static badStundent.InSchool;

namespace badStundent;

/// <summary>Now and then, while the teacher is wiping the board, lets a classmate play a prank of his own.
/// The classmates take turns.</summary>
public class KIdCutsceneThrowManager : Component
{
    public List<SceneObject> kidCinematics = [];

    [Required]
    public SceneObject dummyDameVorla = null!;
    public int randomTimeLimitMin = 30,
        randomTimeLimitMax = 50,
        countCinematic;

    /// <summary>How many seconds the teacher must have been wiping the board before the film of a classmate's prank begins.</summary>
    const float WipesFor = 2.5f;

    /// <summary>A copy of the film, because a film leaves its objects wherever they ended up.</summary>
    SceneObject? shown;

    static bool IsTheirTurn =>
        !Hub.isBossModeStart
        && !Thrower.IsHolding
        && !Teacher.IsDistracted
        && !IsPrankOn
        && !Ui.miniGame.IsTeacherAngryPanelActive()
        && !PrefManagerVovAvuMode.IsMiniGameTutorial;

    public Punchline? Film => cutsceneActive() ? shown!.Get<Punchline>() : null;

    public bool cutsceneActive() => dummyDameVorla.Active;

    public void EnableKidCinematics() => Run(EnableKidCinematicsCoroutine());

    IEnumerator<Wait> EnableKidCinematicsCoroutine()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(randomTimeLimitMin, randomTimeLimitMax));
            if (!IsTheirTurn)
                continue;
            Teacher.GoToTheBoard();
            // She wipes the board for a while before the film begins. If the player does something by then, the film is postponed.
            for (var wipes = 0f; IsTheirTurn && wipes < WipesFor; wipes = Teacher.WipesTheBoard ? wipes + Time.Delta : 0)
                yield return Wait.NextFrame;
            if (!IsTheirTurn)
                continue;

            Teacher.StopAllCorroutinesOfAI();
            Hub.teacher.Active = false;
            dummyDameVorla.Active = true;
            var film = kidCinematics[countCinematic];
            shown = film.Clone(film.Parent);
            shown.Active = true;
            countCinematic = (countCinematic + 1) % kidCinematics.Count;
        }
    }

    public void DisableCinematics()
    {
        Traces.Of(dummyDameVorla).Wipe();
        shown?.Destroy();
        dummyDameVorla.Active = false;
        Hub.teacher.Active = true;
        Teacher.NavAgent.Warp(dummyDameVorla.Position);
        Hub.teacher.Rotation = Turn.Yaw(dummyDameVorla.Angles.Y);
        Teacher.ResetAfterSlap();
    }
}
