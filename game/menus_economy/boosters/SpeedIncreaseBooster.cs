/*
 * Begin clones the film, takes the buttons from the player and waits for the film's Finished
 * event. That leads through OnVideoFinished to ApplySpeedBoost, which sets the pace and gives the
 * buttons back.
 */
using static InLevel;

/// <summary>A short film of a winged shoe, after which the player walks faster for the rest of the level.</summary>
public class SpeedIncreaseBooster : Booster
{
    public string cinematicPrefabPath = "Boosters/SpeedPlayerCinematic";
    public float baseMoveSpeed = 2,
        sprintMultiplier = 2;

    SceneObject? cinematicInstance;

    protected override void Begin()
    {
        // A second start while the film exists would play two films at once.
        if (cinematicInstance.Exists())
            return;
        cinematicInstance = Resources.Clone(cinematicPrefabPath);
        if (cinematicInstance?.Get<VideoPlayer>() is not { } film)
        {
            Log.Error(
                cinematicInstance == null
                    ? "Cinematic prefab not found at " + cinematicPrefabPath
                    : "Cinematic prefab must have a VideoPlayer component!"
            );
            return;
        }
        // Taken only once a film is found, because only its end gives the buttons back.
        Controls.Take(this, Control.Buttons);
        film.Finished += OnVideoFinished;
        film.Play();
    }

    public void OnVideoFinished(VideoPlayer film)
    {
        film.Finished -= OnVideoFinished;
        film.Object.Destroy();
        ApplySpeedBoost();
    }

    public void ApplySpeedBoost()
    {
        var player = Hub.playerController!;
        // The two fields are added: 2 + 2 gives 4, and a `sprintMultiplier` of 3 would give 5.
        player.SetPace(sprintMultiplier + baseMoveSpeed);
        Logger.Log("Speed booster applied: " + player.playerStartMovementSpeed);
        Controls.GiveBack(this);
    }
}
