using static badStundent.InSchool;

namespace badStundent;

/// <summary>Now and then the mini game cuts away to a classmate who has an idea of his own. They take turns.</summary>
public class KIdCutsceneThrowManager : Component
{
    public List<SceneObject> kidCinematics = [];

    [Required]
    public SceneObject dummyDameVorla = null!;
    public int randomTimeLimitMin = 30,
        randomTimeLimitMax = 50,
        countCinematic;

    public bool cutsceneActive() => dummyDameVorla.Active;

    public void EnableKidCinematics() => Run(EnableKidCinematicsCoroutine());

    IEnumerator<Wait> EnableKidCinematicsCoroutine()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(randomTimeLimitMin, randomTimeLimitMax));
            if (
                Hub.isBossModeStart
                || Teacher.IsDistracted
                || IsPrankOn
                || Ui.miniGame.IsTeacherAngryPanelActive()
                || PrefManagerVovAvuMode.IsMiniGameTutorial
            )
                continue;

            Teacher.StopAllCorroutinesOfAI();
            Hub.teacher.Active = false;
            dummyDameVorla.Active = true;
            kidCinematics[countCinematic].Active = true;
            countCinematic = (countCinematic + 1) % kidCinematics.Count;
        }
    }

    public void DisableCinematics()
    {
        Traces.Of(dummyDameVorla).Wipe();
        kidCinematics.Switch(false);
        dummyDameVorla.Active = false;
        Hub.teacher.Active = true;
        Teacher.ResetAfterSlap();
    }
}
