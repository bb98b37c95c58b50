using static InLevel;

/// <summary>Offers the caught player a chance to escape by watching an ad, while a bar runs down.
/// If he accepts, the teacher is moved away and he plays on.</summary>
public class ReviveScreen : Component
{
    const float StepSeconds = 0.05f,
        Comfort = 0.5f,
        SecondsToGetAway = 15,
        SecondsWhileHidden = 2;

    public SceneObject? pointForEnemyRespawn,
        pointForEnemyRespawn2;

    /// <summary>The offer to escape by watching an ad, and the offer to escape for free.</summary>
    [Required]
    public SceneObject escapeWithRad = null!,
        freeEscape = null!;

    [Required]
    public Image reviveFiller = null!;

    public Image? reviveFiller2,
        caughtImage,
        caughtImageRad;

    // Each of these lists has one entry for each character.
    public Picture?[] caughtSprite = [];
    public SceneObject?[] playerCharacterRad = [],
        playerCharacterFree = [],
        RadSavebuttons = [];

    /// <summary>If true, the level isn't lost when the player's time to escape is up. The game never sets this.</summary>
    public bool isReviveStart;

    public MediationHandler? mediationHandler;

    /// <summary>False once the player has pressed the button for escaping, because it works only once.
    /// If there was no ad yet, he can press it again.</summary>
    public bool canRevive = true;

    /// <summary>Two bars show how long the offer to escape still stands. They lose this fraction every `StepSeconds`.</summary>
    public float decreamentVal = 0.01f;

    public bool isWatchedAdForRevive;

    static HUD Screen => Hub.mhud;
    static bool IsFree => PreferenceManager.GetUnlimitedReviveStatus();

    protected override void OnStart() => mediationHandler = World.Find<MediationHandler>();

    protected override void OnEnabled()
    {
        pointForEnemyRespawn = Screen.respawnPoint1;
        pointForEnemyRespawn2 = Screen.respawnPoint2;
        var character = PreferenceManager.CurrentCharacterIndex;
        foreach (var picture in new[] { caughtImage, caughtImageRad })
            if (picture.Exists() && caughtSprite.ElementAtOrDefault(character) is { } caught)
                picture.Picture = caught;
        foreach (var parts in new[] { playerCharacterRad, playerCharacterFree, RadSavebuttons })
            parts.ElementAtOrDefault(character).Switch(true);
        escapeWithRad.Active = !IsFree;
        freeEscape.Active = IsFree;
        Constant.LogDesignEvent("Gameplay:PlayerCaught:EscapeScreen:Show");
        Fill(1);
        Run(CountDown());
    }

    void Fill(float more)
    {
        foreach (var bar in new[] { reviveFiller, reviveFiller2 })
            if (bar.Exists())
                bar.FillAmount += more;
    }

    IEnumerator<Wait> CountDown()
    {
        yield return Wait.Seconds(0.1f);
        do
        {
            Fill(-decreamentVal);
            yield return Wait.Seconds(StepSeconds);
        } while (reviveFiller is { FillAmount: > 0 });
        if (isReviveStart)
            yield break;
        ContinueLevelFail();
        Object.Active = false;
    }

    public void ContinueLevelFail()
    {
        Constant.LogDesignEvent("Gameplay:EscapeScreen:TimeUp:LevelFailed");
        if (CentralVariables.GAME_TYPE != CentralVariables.gType.none)
            Screen.LevelFailed(CentralVariables.GAME_TYPE == CentralVariables.gType.single ? 0 : 0.2f, LevelFailCase.PrankFailed);
    }

    /// <summary>Empties the bar at once, because the player has declined to escape.</summary>
    public void GiveIn()
    {
        reviveFiller.FillAmount = 0;
        Rhythm.Decline();
    }

    // -- escaping

    public void WatchRadForRevive()
    {
        if (!canRevive)
            return;
        canRevive = false;
        Constant.LogDesignEvent("Gameplay:EscapeScreen:TapOnEscape");
        if (mediationHandler?.IsAnyRadAvaiable() == true)
        {
            reviveFiller.FillAmount += Comfort;
            Constant.LogDesignEvent("Gameplay:EscapeScreen:rAdDisplay");
            isWatchedAdForRevive = false;
        }
        else
            mediationHandler?.LoaddAllRad();
        mediationHandler?.ShowAnyRewardedVideoAd(
            OnWatchedRadSuccessfully,
            null,
            () => canRevive = true,
            "Gameplay_Revive",
            loadsNow: false
        );
    }

    public void OnWatchedRadSuccessfully()
    {
        Logger.Log("Rad for Revive Completed.");
        isWatchedAdForRevive = true;
        // Revives the player at once; otherwise the page would come back and offer him the ad that he has just seen.
        Revive();
    }

    public void Revive()
    {
        if (!isWatchedAdForRevive && !IsFree)
            return;
        if (IsFree)
            Constant.LogDesignEvent("Gameplay:EscapeScreen:FreeEscape");
        else
        {
            Constant.LogDesignEvent("Gameplay:EscapeScreen:rAdDisplayed");
            Constant.LogDesignEvent("Gameplay:EscapeScreen:EscapeSuccess");
            Constant.dontShowAppOpenAd = false;
        }
        Hub.neighbourController.NavAgent.Enabled = false;
        LetHimGo();
        SendHerAway();
        if (Constant.isEventsBasedGame)
            GoOnWithMatch();
        if (Object.Parent is { } canvas)
            canvas.Child(0).Active = false;
        Object.Active = false;
        Object.Destroy();
    }

    static void LetHimGo()
    {
        if (Hub.playerController is { } player)
        {
            player.playerModelController.Object.Switch(true);
            player.controller3DExample.isSprinting = false;
            // Puts him in the open; otherwise she would catch him in the same corner again.
            if (HideSystem.instance is not { isHidden: true })
                player.PutAt(OpenGround.Near(player.Position));
        }
        if (!Constant.isEventsBasedGame)
            Screen.instructionManager.ShowCurrentInstruction();
        if (Hub.currentLevelBasedUI is { enableAgainOnRevive: true } panel && panel.Exists())
            panel.Object.Active = true;
    }

    /// <summary>Resumes the flag hunt. The catch counts against the player, but his active power-ups stay active.</summary>
    static void GoOnWithMatch()
    {
        Hub.flagManager!.noOfDetections++;
        Hub.eventsPowerUps!.Revive();
        Hub.levelTimer!.ResumeTimer();
    }

    /// <summary>Moves the teacher to the place that is farthest from the player and from his next target.</summary>
    void SendHerAway()
    {
        var she = Hub.neighbourController;
        SceneObject?[] places = [pointForEnemyRespawn, pointForEnemyRespawn2, .. she.RespawnPosition];
        SceneObject?[] avoided = [Hub.player, FootstepsGuideManager.instance?.NextTarget];
        if (places.Where(place => place.Exists()).MaxBy(place => avoided.Min(each => WayBetween(each, place!))) is { } farthest)
            she.Object.MoveTo(farthest.Position, she.Rotation);
        she.LetGo();
        if (HideSystem.instance is not { isHidden: true } && Hub.playerController is { } he)
            he.cameraFollowExample.LookAlong(OpenGround.WayOn(he.Position, he.cameraPivot.Forward));
        she.enemyAnimationEvents.DisableAllHoldingItems();
        she.enemyAnimationEvents.cameraForLevelFail.ElementAtOrDefault(PreferenceManager.CurrentCharacterIndex).Switch(false);
        Hub.wayPointMovement.ReduceCamera();
        Screen.ToggleSecondaryCameraExplicit(true);
        Hub.playerController?.controller3DExample.SetFar(35, true);
        she.NavAgent.Enabled = true;
        // She first searches the place she was moved to; otherwise she would be back before the player could do anything.
        // If he is hidden, he is already safe, so she needn't stay away as long.
        Hub.wayPointMovement.ResumeAfter(HideSystem.instance is { isHidden: true } ? SecondsWhileHidden : SecondsToGetAway);
        she.Object.Active = true;
        she.alert.lineOfSight.ResetMeMethod(0);
    }

    static float WayBetween(SceneObject? avoided, SceneObject place) =>
        avoided.Exists() ? Vector3.Distance(avoided.Position, place.Position) : float.MaxValue;
}
