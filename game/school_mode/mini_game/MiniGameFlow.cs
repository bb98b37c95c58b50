using static badStundent.InSchool;
using Game = badStundent.ConstantDivadizediGame;
using Prefs = PrefManagerVovAvuMode;

namespace badStundent;

/// <summary>The school's mini game, in which the player throws things at the teacher in her classroom, from start to end:
/// the entrance, the first lesson, the ad that comes after a certain time, and the results.</summary>
public class MiniGameFlow : Component
{
    public SceneObject? loadingScreen,
        shootBtn,
        tutorialOneUI,
        cameraSwipeTutorialUp,
        tutorialTwoUI,
        closeButton,
        timerBG,
        teacherAngryPanel,
        playerHealth,
        win,
        fail,
        leaveQuestion;

    /// <summary>The ring that fills while the crosshair rests on the entrance or on an item on a desk,
    /// and its sign for "this costs an ad".</summary>
    [Required]
    public SceneObject rAD = null!,
        rADIcon = null!;

    public Image? rADFiller,
        timer;
    public Label? counter;
    public float rAdFillTimer = 2,
        fillTimer = 0.75f;
    public bool _teacherPanelActive;

    Routine? filling;
    bool isFightOver;

    // -- resting the crosshair on something

    public void StartCounterForMiniGame() => Fill(rAdFillTimer, costsAd: false, EnterMiniGame);

    public void GetItemDeskRewardMiniGame(PickableItemNew item)
    {
        var look = item.Thing.Get<PickableItemMiniGame>()!;
        ItemTrayHolder.instance!.GetCurretnSpawnedItem(item.itemType);
        var costsAd = look.isRadObject && !PaidItem.IsOwed && Thrower.currentItem is not { count: > 0 };
        Fill(
            fillTimer,
            costsAd,
            costsAd ? () => Ui.adQuestion.Ask(WatchForItem, item.says)
                : PaidItem.IsOwed ? Give
                : item.PickItemMiniGame
        );

        void WatchForItem() => SchoolAds.Ask("Bonkfest:" + look.nameForLog, "Beehive", Give);

        void Give() => PaidItem.Give(item);
    }

    void Fill(float seconds, bool costsAd, Action full)
    {
        StopFilling();
        rAD.Switch(true);
        rADIcon.Switch(costsAd);
        filling = Run(Filling());

        IEnumerator<Wait> Filling()
        {
            for (var time = 0f; time < seconds; time += Time.Delta)
            {
                rADFiller!.FillAmount = time / seconds;
                yield return Wait.NextFrame;
            }
            rAD.Switch(false);
            filling = null;
            full();
        }
    }

    public void StopFilling()
    {
        Stop(filling);
        rAD.Switch(false);
    }

    // -- the entrance; it costs nothing, because the player has already paid for the school game in the menu

    /// <summary>Called when the player enters the mini game through its door in a level.
    /// If the player has started a task, asks him first, because the level would start over.</summary>
    public void EnterMiniGame()
    {
        if (ThisLevel.tasks.Exists(task => task.Kind.Done(task) > 0))
            leaveQuestion.Switch(true);
        else
            MiniGameStart();
    }

    public void EnterMiniGameMainMenu()
    {
        Report("Bonkfest:MainMenu:Tap");
        MiniGameStart();
    }

    public void MiniGameStart()
    {
        if (!Ui.Leaves())
            return;
        loadingScreen.Switch(true);
        Later(nameof(InvokedMiniGameStart), 0.75f, inRealTime: true);
    }

    public void InvokedMiniGameStart()
    {
        Report("Bonkfest:Start");
        SchoolScenes.Load(3);
    }

    public void StartMiniGame()
    {
        Report("Bonkfest:Start");
        Game.ShowVGP = Game.isGameStarted = Ui.isLevelStarted = true;
        Ui.TurnOnUI();
        Board.Click();
        Ui.temper.stateImage!.Text = Ui.temper.happySprite;
        Ui.temper.OpenContainer();
        Hub.kidCutsceneManager!.EnableKidCinematics();
        if (Game.isIadInMiniGame && SchoolAds.AreOn)
            IadInMiniGame();
        PlayerSetMiniGame();
        if (!Prefs.IsMiniGameTutorial)
        {
            PaidItem.GiveAgain(World.Find<DeskManagerMiniGame>()!.itemsForRad);
            return;
        }

        Report("Bonkfest:Tutorial:Start", "Bonkfest:Tutorial:Step1:Start");
        Later(nameof(TeachTaking), TemperMeter.SlidesFor);
        closeButton.Switch(false);
        // The teacher is waiting straight ahead. He may look around, but he stays within reach of her until his first throw.
        Controls.Take(this, Control.Walk);
    }

    public void PlayerSetMiniGame()
    {
        Hub.PutPlayer(ThisLevel.playerSpawnPoint);
        Ui.PlayerSet();
    }

    // -- the mini game's lesson: take, aim, throw

    /// <summary>Called as soon as the tray is in view, because a player can't take anything from it before.</summary>
    public void TeachTaking() => tutorialOneUI.Switch(true);

    public bool TeachesTaking => tutorialOneUI is { Active: true } || IsPending(nameof(TeachTaking));

    public void TeachAiming()
    {
        Cancel(nameof(TeachTaking));
        Report("Bonkfest:Tutorial:Step1:End", "Bonkfest:Tutorial:Step2:Start");
        tutorialOneUI.Switch(false);
        cameraSwipeTutorialUp.Switch(true);
        Ui.temper.CloseContainer();
    }

    public void TeachThrowing()
    {
        Report("Bonkfest:Tutorial:Step2:End", "Bonkfest:Tutorial:Step3:Start");
        cameraSwipeTutorialUp.Switch(false);
        tutorialTwoUI.Switch(true);
        Thrower.ShowItsButton();
    }

    public void EndMiniGameLesson()
    {
        Report("Bonkfest:Tutorial:Step3:End", "Bonkfest:Tutorial:End");
        Prefs.IsMiniGameTutorial = false;
        Game.hitted = true;
        tutorialTwoUI.Switch(false);
        closeButton.Switch(true);
        Ui.temper.OpenContainer();
        Controls.GiveBack(this);
        Teacher.StartDameVorla();
    }

    // -- the ad that comes after a certain time; a classmate's film postpones it, and its countdown stands still during a prank

    public void IadInMiniGame() => Run(TimerCounter());

    IEnumerator<Wait> TimerCounter()
    {
        const float PutOffFor = 20;
        while (true)
        {
            yield return Wait.Seconds(Game.isIadInMiniGameTime - Game.fillDuration);
            // If the number of ads in an hour is limited, this ad is shown at the end of the next film, without a countdown.
            var counts = Rhythm.Settings.IsKept ? 0 : Game.fillDuration;
            while (isFightOver || !Rhythm.HasRoomFor(Unasked.Ad))
                yield return Wait.Seconds(1);
            if (!Hub.kidCutsceneManager!.cutsceneActive() && !SchoolAds.HasInterstitial)
            {
                SchoolAds.LoadInterstitial();
                continue;
            }

            for (
                var time = 0f;
                (time < counts || IsPrankOn) && !Hub.kidCutsceneManager.cutsceneActive();
                time += IsPrankOn ? 0 : Time.Delta
            )
            {
                timerBG.Switch(!IsPrankOn && !isFightOver);
                timer!.FillAmount = time / Game.fillDuration;
                counter!.Text = ((int)MathF.Ceiling(Game.fillDuration - time)).ToString();
                yield return Wait.NextFrame;
            }
            timerBG.Switch(false);
            var isPutOff = Hub.kidCutsceneManager.cutsceneActive();
            Game.isIadInMiniGameTime = isPutOff ? Game.fillDuration + PutOffFor : Game.IadInMiniGameTemp;
            if (isPutOff)
                continue;

            if (SchoolAds.HasInterstitial)
                Report("Bonkfest:iAd:Loaded", "Bonkfest:iAd:Show");
            else
            {
                Report("Bonkfest:iAd:NotLoaded");
                SchoolAds.LoadInterstitial();
            }
            SchoolAds.ShowInterstitial();
        }
    }

    // -- the page that is shown after the teacher has caught the player

    public bool IsTeacherAngryPanelActive() => _teacherPanelActive;

    public void LostTeacherAngry()
    {
        Report("Bonkfest:Player:Caught");
        _teacherPanelActive = true;
        teacherAngryPanel.Switch(true);
    }

    public void ContinueBtnMiniGame()
    {
        if (SchoolAds.AreOn)
            SchoolAds.Interstitial("Bonkfest:Caught");
        ClosedAngryPanel();
    }

    public void CloseAngryTeacherPanel()
    {
        Report("Bonkfest:LevelComplete:Home:Tap");
        if (SchoolAds.AreOn)
            SchoolAds.Interstitial("Bonkfest:LevelComplete:Home");
        ClosedAngryPanel();
    }

    public void ClosedAngryPanel()
    {
        _teacherPanelActive = false;
        teacherAngryPanel.Switch(false);
        Teacher.fieldOfView.LetHimGo();
    }

    // -- the results

    public void TogglePlayerHealth(bool state) => playerHealth.Switch(state);

    public void Win() => EndFight("Win", Hub.bossBeatenFilm!, win);

    public void Fail() => EndFight("Fail", Hub.bossWinsFilm!, fail);

    /// <summary>Ends the fight. Only the first result counts, because the last throw may still be in the air at that moment.</summary>
    void EndFight(string how, SceneObject film, SceneObject? page)
    {
        if (isFightOver)
            return;
        isFightOver = true;
        Teacher.StopAllCorroutinesOfAI();
        Hub.teacher.Active = false;
        KidThrowManager.instance!.bossModeItemSpawner.itemSpawnPointsArrow.Switch(false);
        SchoolFilm.Play(film);
        this.AfterFilm(() =>
        {
            Report("Bonkfest:BossMode:" + how);
            Controls.Take(this, Control.Legs | Control.Aim);
            page.Switch(true);
        });
    }

    public void WinMiniGame() => BackToClass("Bonkfest:BossMode:Win");

    public void FailMiniGame() => BackToClass("Bonkfest:BossMode:Fail");

    /// <summary>Restarts the fight, so that the player needn't fill her temper meter again.</summary>
    public void FightAgain()
    {
        if (Ui.isLeaving)
            return;
        Report("Bonkfest:BossMode:Fail:Tap");
        DestroyedClassroomSetup.IsWanted = true;
        MiniGameStart();
    }

    void BackToClass(string screen)
    {
        if (!Ui.Leaves())
            return;
        Game.ShowVGP = false;
        Prefs.ShouldShowChapterPanel = true;
        Report(screen + ":Tap");
        if (SchoolAds.AreOn)
            SchoolAds.Interstitial(screen);
        Later(nameof(DelayedLoadGameScene), 0.5f, inRealTime: true);
    }

    public void DelayedLoadGameScene() => SchoolScenes.Load(2);

    /// <summary>Leaves for the levels. If the teacher is already angry, asks the player first,
    /// because her temper would cool down again.</summary>
    public void LeaveForLevels()
    {
        if (Ui.temper._totalDamage > 0)
            leaveQuestion.Switch(true);
        else
            Ui.Restart();
    }

    public void HomeMiniGame() => Ui.LeaveToMenu("Bonkfest:Home", adShownAs: "Bonkfest");

    public void ClosePausePanelMiniGame() => Ui.Resume("Bonkfest:Resume:Tap");
}
