/// <summary>The run button. While it is held, the player runs where he steers, or else straight ahead.</summary>
public class Sprint : Component
{
    public GameManager? gameManager,
        mGameManager;

    /// <summary>The energy bar, which is filled at the start.</summary>
    public Image? eneryFiller;

    public SoundManager? soundObject;

    /// <summary>If true, the button does nothing, as during a lesson about running. The game never sets this.</summary>
    public bool isSprintTutorial;

    bool wasHeld,
        isHeard;

    protected override void OnStart()
    {
        soundObject = World.Find<SoundManager>();
        mGameManager = World.Find<GameManager>();
        if (eneryFiller.Exists())
            eneryFiller.FillAmount = 1;
    }

    protected override void OnFrame()
    {
        var isHeld = Get<Button>() is { IsHeld: true };
        Sounds(isHeld && !isSprintTutorial && mGameManager?.playerController?.controller3DExample is null or { IsRunningAhead: true });
        if (isHeld == wasHeld)
            return;
        wasHeld = isHeld;
        if (isHeld)
            onDown();
        else
            onUp();
    }

    protected override void OnDisabled()
    {
        if (wasHeld)
            onUp();
        wasHeld = false;
    }

    public void onDown()
    {
        if (isSprintTutorial)
            return;
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            DisableTutorial();
        mGameManager?.playerController?.controller3DExample.SprintStart();
        mGameManager?.multiplayerControlerAdpter?.SprintStart();
    }

    public void onUp()
    {
        if (isSprintTutorial)
            return;
        Sounds(false);
        mGameManager?.playerController?.controller3DExample.SprintEnd();
        mGameManager?.multiplayerControlerAdpter?.SprintEnd();
    }

    /// <summary>Plays or stops the sound of running, which isn't heard if the player stands still, is stuck or is worn out.</summary>
    void Sounds(bool on)
    {
        if (on == isHeard)
            return;
        isHeard = on;
        if (on)
            soundObject?.PlaySound(SoundManager.SoundEfect.RUNNING);
        else
            soundObject?.StopSound(SoundManager.SoundEfect.RUNNING);
        Get<AudioSource>()?.Enabled = on;
    }

    public void DisableTutorial() => HUD.Instance?.HideRunTutorial();
}
