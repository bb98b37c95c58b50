/*
 * Holds the accepted exceptions for DeadEndTests, as pairs of a reason and the operations it
 * covers. The test joins these names with the components marked Spare and compares the result with
 * what it finds uncalled in the compiled code and the clips' text files. The comparison goes both
 * ways: an uncalled operation that isn't named here fails the test, and so does a name here that
 * has come into use or no longer exists. Whoever binds, renames or deletes a listed operation
 * therefore has to change this table in the same step.
 */
namespace Tests;

/// <summary>Operations that nothing calls, and why no player misses them.
/// Classes that are never used aren't listed here: each has a <see cref="SpareAttribute"/> that says why.</summary>
static class DeadEnds
{
    /// <summary>
    /// Names are split at spaces and line breaks, so the layout of an entry is free, but each must
    /// match "Type.Operation" in spelling and case. The namespace is added only when several
    /// components share the type's name, as in "badStundent.GameManager.DisableKids"; a GameManager
    /// without a namespace stays "GameManager". A misspelt name fails twice, as new in its right
    /// spelling and as gone in the listed one. The names end up in a set, so one that stands under
    /// two reasons, such as FootstepsGuideManager.footstepsDisable, counts once but must be removed
    /// from both. The reasons are for readers; the test doesn't use them.
    /// </summary>
    public static readonly (string Why, string Names)[] Known =
    [
        // -- even if these were called, nothing would be seen or heard
        ("do nothing by their own rules", "HUD.Stun TestHud.ImageFilling"),
        ("note down what nobody reads", "Jory.moveTowardsGoal PlayerEnergyHandler.CheckEnergyRefillPopup"),
        (
            "only write into the log or report a tap on a button that the page doesn't have",
            """
            AdmobScript.RewardMethod AdmobScript.SimpleRewardedAd AnimationEvents.CheckItem
            CustomAnimationEvents.EventLogger Demo.ShowWithdrawConsent EnergyManager.CheckEnergy
            LoadingScreen.CoinsPurchaseTap LoadingScreen.EnergyPurchaseTap LoadingScreen.StarPurchaseTap
            MainMenu.BuyCoinsForTeaserMode MainMenu.NotEnoughCoinsCancelPressed MainMenu.SpecialOfferCancelPressed
            MultiplayerUIController.SignOutFromFacebook SchoolSettings.WithdrawConsent
            """
        ),
        ("are for tuning the game", "CameraFollowExample.ChangeSpeed HUD.ChangePlayerSpeed"),
        // -- the engine takes care of this
        ("time goes on by itself when what slowed it is switched off", "TimesDillation.RestoreOriginalTimeScale"),
        // -- pages and widgets
        ("the story is told once, from its first page", "Paging.JumpToFirstPage"),
        ("its one typist is made with its pace", "TypeWritterEffect.SetTimeForExecution"),
        ("the curtain falls when a page leads away", "HUD.ShowWaitingBg"),
        (
            "the wallet tells every purse when it changes, and its buttons click by themselves",
            "MainMenu.ButtonSound MainMenu.updateCoinsValue MenuHeadeHandler.BackButtonPressed MenuHeadeHandler.BtnTapSound"
        ),
        ("energy is bought where it runs out, and in the store", "MenuHeadeHandler.ShowEnergyMenu"),
        (
            "every scene's own buttons lead back, on, and to the other modes",
            """
            BackButtonHandler.FortuneWheelClose HUD.EnableCatPopUp HUD.OnPressWithCondition MainMenu.EpisodeIndexRegister
            WaysIn.StartWhiskrun PauseScreen.LoadGamePlay TeaserModeUIController.DummySettingsBtn
            """
        ),
        ("the store, the school bag and the pages that ask for a price sell the same", "StoreMenu.PurchaseItemForUsage"),
        (
            "the two night chapters open in the career like the others, so no panel offers them together",
            "VGPs.OnAdNotShownHalloweenBundle VGPs.OnAdShownForHalloweenBundle VGPs.RewardAfterRadShown"
        ),
        ("offers are closed by their own cross, in a level too", "VGPPressed.CloseVGP"),
        ("drinks for a time keep the bar full by themselves", "UnlimitedEnergyForSpecificDuration.SetMaxEnergy"),
        ("a player who is caught is offered a way out, and the end page has its own gifts", "HUD.GameOverReward"),
        ("the wallet saves itself with each change", "LocalInventory.SaveAllToPrefs"),
        // -- how she is filmed, in the small picture and in films
        (
            "Viewfinder finds a place from which she is seen, on stairs and at the pool too",
            """
            AnimationEvents.BustedCameraAngle AnimationEvents.ChangeCameraAngle
            AnimationEvents.ChangeCameraAngleInAnimation AnimationEvents.SetCamera
            AnimationEvents.StartCinematicCameraAngleChange LabObjects.EnableCamera
            """
        ),
        (
            "V, the opening and each film switch the small picture",
            "GameManager.Toggle_SecondaryCamera HUD.ToggleSecondaryPerformance WayPointMovement.OnCinematicEnd"
        ),
        ("films shake their own cameras, GameManager the player's, and a blow rolls the cat's over", "CameraShake.ShakeForSeconds"),
        // -- the house and its levels
        (
            "the one button for use opens and shuts every door",
            "HUD.DoorOpenPressed HUD.hideDoorButton HUD.showDoorCloseButton HUD.showDoorOpenButton"
        ),
        (
            "doors open for her by EnemyDoorInteraction and DoorController, and are solid again when they have swung",
            """
            DoorManual.DisableObstacleOfDoor DoorManual.EnableObstacleOfDoor OpenDoor.DoorTriggerCloseNeighbour
            OpenDoor.DoorTriggerNeighbour
            """
        ),
        ("padlocks and boards lock and free what they hang on themselves", "DoorManual.ToggleDoorLockStatus PlankManager.CheckPlankCount"),
        ("no match has a cage", "CageDoorInteraction.InterActDoorRemoteCall"),
        (
            "a level's deeds and answers switch things, and call her",
            """
            AnimationController.PlayPreviousIteration AnimationEventsProps.TurnParenObject
            DisableObjectOnPlayerTrigger.EnableObject
            ItemAnimatorHelper.Toggle_Particle
            RedirectPointsManager.HideRedirectPointt RedirectPointsManager.StopRedirectPoint
            SpawnRandomObjects.ClearMemory UtiltiyScript.AddExtraRotation
            """
        ),
        ("every copy that a level brings hands over all its lists", "ItemCollection.Take_ItemValuesFrom"),
        ("no dog comes to harm", "DogManager.DeathDestroy"),
        (
            "explosions are staged where they happen, and the player's state adds the flash",
            "GameManager.ShowBombExplodeEffect GameManager.ShowScreenExplosionEffect"
        ),
        ("the rocket's sky is seen for four seconds, in which it would turn by only three degrees", "SkyboxAnimator.StartRotating"),
        // -- what is heard
        (
            "the level ends under this music and these lines, and its scene takes them along",
            "AddBGFadeInAndOut.EnhanceBGSound PrankSound.PlayPrankSoundsOnEvents PrankSound.stopSoundOnLevelEnd"
        ),
        ("footprints that he has paid for stay until they have led him there", "FootstepsGuideManager.footstepsDisable"),
        ("footsteps to follow have one sound, which they know", "FootstepsGuideManager.PassAudioClip FootstepsGuideManager.PlayAudioClip"),
        (
            "school, cat and pins begin and end their sounds with the scene, the level and the costume",
            """
            badStundent.AnimationHandler.PlayBunnySound badStundent.AnimationHandler.PlayCowGirlSound
            badStundent.AnimationHandler.PlayTikTokSound BaseVoiceOverManager.PlayAudioClip PlaySound.StoploopClip
            SoundManagerdivAdizedi.ChangeSound SoundManagerdivAdizedi.SetAudioSourceLoop SoundManagerdivAdizedi.StartGame
            SoundManagerdivAdizedi.StopAudio Whiskrun.SoundManager.ChangeSound Whiskrun.SoundManager.SetAudioSourceLoop
            Whiskrun.SoundManager.StartGame Whiskrun.SoundManager.StopAudio
            """
        ),
        // -- people and their clips
        (
            "no level has her spray champagne, tear off a mask, fight a fire with sand or tip over with the pool's chair",
            """
            AnimationEvents.EnableMaskPeelingRoughly AnimationEvents.EnemyHandFireBucketParticles
            AnimationEvents.RotateAfterDrumBlast AnimationEvents.ToggleChampaignCorkAndCover
            AnimationEvents.ToggleChampaignSpilling
            """
        ),
        (
            "what a film, task or prank has put on her comes off with its end",
            """
            AnimationEvents.DisableSleepingBubbles AnimationEvents.ResetFaceLayer
            TeaserAnimationEvents.DisableBerryOnBody TeaserAnimationEvents.DisableCakeOnBody
            TeaserAnimationEvents.DisableEggOnBody
            """
        ),
        (
            "where she stands, how fast she runs and which arm is free belong to her task or film",
            """
            AnimationEvents.IncreaseLayerWeight AnimationEvents.PositionSet AnimationEvents.ReduceLayerWeight
            EnemyAnimationController.ChangeHairColor EnemyAnimationController.VandalizeEnemyRun
            WayPointMovement.SetDistract
            """
        ),
        (
            "the stumble and fall over the wire are a film with its own beats",
            "CatWalkAnimationEvents.EventOnBeingTripped CatWalkAnimationEvents.EventOnStartTripping CustomAnimationEvents.StartAnimation"
        ),
        (
            "no level changes Pudrick's clothes",
            """
            PudrickAnimationController.ChangeBodyMaterial PudrickAnimationController.ChangeBodyMaterialToChoclate
            PudrickAnimationController.ChangeFaceMaterial
            """
        ),
        (
            "she passes a lure by in the very step in which she decides to",
            "EnemyObservence.DodgeItemWithSoundRange EnemyObservence.DodgeTrapItem EnemyObservence.DodgeVisibleItem"
        ),
        ("in the duel LineOfSight tells her whom she sees", "BotAlertComponent.IsPlayerDetect"),
        ("in the duel she goes with her match, and her cameras with her", "AnimationEvents.DisableCameraFail"),
        ("a taser is thrown like any other thing, and she comes round by herself", "HUD.StunRewardedVideo"),
        // -- the player
        (
            "keys and mouse reach him directly, and his own rules do the rest",
            """
            CameraFollowExample.SetFar CameraFollowExampleMultiplayer.LookAt Controller3DExample.Toggle_Player_Sprint
            Controller3DExample.Toggle_PlayerAudioSource Controller3DExampleMultiplayer.MoveWithEvent
            PlayerController.SimpleLevelFail
            """
        ),
        (
            "pockets stay where they are when one is emptied, and things leave them by being used, dropped or thrown",
            "InventoryManager.RemoveItem InventoryManager.ResortInventory LevelBasedItemCollection.AbruptItemDeActivation"
        ),
        (
            "whatever stops him takes his controls, and its end gives them back",
            """
            HUD.HidJoystickControl HUD.Toggle_MovementControls PlayerController.ResumePlayerMovementRotation
            PlayerController.StopPlayerMovementRotation
            """
        ),
        ("what he does costs energy by the point, not by the share", "EnergyManager.ConsumeEnergyByPercentage"),
        (
            "hints, lessons and instructions come with their level and go on by themselves",
            """
            Assistant.showPanel ContextsQueue.PopAndShowInstruction FootstepsGuideManager.FootstepButtonState
            FootstepsGuideManager.footstepsDisable FootstepsGuideManager.setTutorialEnabler FootstepsGuideManager.StopAnimFootStepButton
            HintManager.ReplaceContextualHints HUD.disableAssitant InstructionsManager.SetInstructions
            LevelData.RegisterContextQueue PlayerCheck.HideTutorialExit TutorialsHandler.NullifyTutorial
            """
        ),
        // -- school
        ("the mouse aims, and the arc is always drawn whole", "RumbleyardScripts.DrawProjection.HalfOrFullProjection"),
        (
            "the tray holds every thing of the mini game and fires its toys",
            """
            SpawnedItem.GetItemInHandAfterRad ThrowObject.ShootElectricGun ThrowObject.ShootFreezeGun
            ThrowObject.ShootNerfGun ThrowObject.ShootShrinkGun
            """
        ),
        (
            "pranks count themselves, once",
            "badStundent.PickableItem.ChangeTask BullyHitReaction.ChangeTask BullyHitReaction.FoodFightTaskDelay WaterPuddle.ChangeTask"
        ),
        (
            "a glued rider has his audience by RedirectToMe, and laughs by MakePassedKidsLaugh",
            "KidHitReaction.MakeKidsLaugh KidHitReaction.MoveOtherKidsToPos"
        ),
        (
            "classmates and teacher go back to their day by themselves, and whatever stuck to them comes off",
            """
            badStundent.AiLocomotion.DisablePlunger badStundent.AiLocomotion.DisbaleBees
            badStundent.AnimationHandler.DeactiveSneezeParticles
            badStundent.AnimationHandler.DeactiveWaterSplash badStundent.AnimationHandler.DisableCake
            badStundent.AnimationHandler.DisableFallSmokeEffect badStundent.AnimationHandler.DisableFootIron
            badStundent.AnimationHandler.EnableNormalMaterials badStundent.AnimationHandler.EndBeeHive
            badStundent.AnimationHandler.FaceReform badStundent.AnimationHandler.ResetCakeAnimation
            badStundent.AnimationHandler.ResetIronAnimation badStundent.AnimationHandler.RestartDameVorla
            KidHitReaction.DeactiveWaterSplash KidHitReaction.DisableCryParticles KidHitReaction.DisableEarSmokeFx
            KidHitReaction.DisableFallSmokeEffect KidHitReaction.DisablePlungerProp KidHitReaction.KidWalkRestart
            KidHitReaction.PlaySlipSound KidHitReaction.ResetKidSpeed KidHitReaction.ToggleShadow
            KidHitReaction.TurnCountingEffectOff KidHitReaction.UnShowKetchupSplat PlayerKidReactions.DeactiveWaterSplash
            SoapSlideReaction.ResetSlideKids
            """
        ),
        (
            "the player walks through puddles, and a slip on pencils or a peel has its own sound",
            "PlayerKidReactions.MakePlayerKidSlip PlayerKidReactions.PlaySlipSound"
        ),
        (
            "ketchup blinds her, and that is as hot as it gets",
            "badStundent.AiLocomotion.PlayDameVorlaHotSauceReaction badStundent.AnimationHandler.HotSauceRunAnimation"
        ),
        (
            "cake, burger, iron and balloon have one scene each, in which her face says it all",
            """
            badStundent.AnimationHandler.BurgerHitSFX badStundent.AnimationHandler.EnableBurgerDrumSound
            badStundent.AnimationHandler.EnableBurgerParticle badStundent.AnimationHandler.EnableCake
            badStundent.AnimationHandler.EnableDanceEmoji badStundent.AnimationHandler.EnableEmojiCake
            badStundent.AnimationHandler.EnableScaredEmoji badStundent.AnimationHandler.ToggleSneezeVfx
            badStundent.GameManager.TurnOffBalloonVFX badStundent.GameManager.TurnOffBurgerVFX
            badStundent.GameManager.TurnOnBallonVFX badStundent.GameManager.TurnOnBurgerVFX
            """
        ),
        (
            "her round brings the chair, and leads her from place to place",
            """
            badStundent.AiLocomotion.GetSequenceWaypoint badStundent.AiLocomotion.setwaypointforRunning
            badStundent.AnimationHandler.ActiveChair badStundent.AnimationHandler.DeactiveChair
            """
        ),
        ("each thing that hits her has a reaction of its own", "badStundent.AiLocomotion.PlayHitAnimation"),
        (
            "a lost level has its film, and brings nothing else",
            """
            badStundent.AiLocomotion.ActivationObjects badStundent.AiLocomotion.DeActivationObjects
            Whiskrun.AiLocomotion.ActivationObjects Whiskrun.AiLocomotion.DeActivationObjects
            """
        ),
        (
            "films and pages take player, classmates and screens out of the picture themselves",
            """
            badStundent.GameManager.DisableKids badStundent.GameManager.DisablePlayer badStundent.UIManager.DisableHud
            TaskPages.ObjectiveInstructorScenerio Whiskrun.UIManager.ObjectiveInstructorScenerio
            """
        ),
        ("power-ups are picked up like anything else", "badStundent.PowerupTrigger.AddButtonListener"),
        (
            "the pages' own buttons lead on, again and out",
            """
            badStundent.GameManager.RestartAIScene badStundent.UIManager.FillerScreenContinuePressed
            badStundent.UIManager.LevelCompleteHome badStundent.UIManager.NextLevel badStundent.UIManager.OkButtonHintPanel
            badStundent.UIManager.RestartLevelComplete badStundent.UIManager.RestartLevelFail
            badStundent.UIManager.RestartOnLevelFailHelpPanel badStundent.UIManager.RestartWithIad
            badStundent.UIManager.ShowAdAndComplete Whiskrun.GameManager.RestartAIScene Whiskrun.UIManager.loadNext
            Whiskrun.UIManager.OkButtonHintPanel Whiskrun.UIManager.RestartOnLevelFailHelpPanel
            """
        ),
        // -- the cat game, the pin puzzles and the teaser mode
        (
            "boards end in films, which hide people and props",
            """
            MainCharacter.hideObjectOnEndAnimation NPC.DisableHitParticle NPC.EnableHitParticle
            ObjectCollector.disableObjects Teacher.changeAnimState Teacher.hideObjects
            """
        ),
        ("a pulled pin stays out", "PinHandler.DelayResetPinStatus Platform.turnTweenOff"),
        (
            "the closing shot moves the liquids' camera along",
            """
            ResizeQuadEffectController.AboutToRebuildAll ResizeQuadEffectController.levelEndCameraZeoom
            ResizeQuadEffectController.SetSorting
            """
        ),
        // -- ads, downloads and matches
        (
            "our ad units load, bind and report by their tables",
            """
            AdmobAdmanagerForDivAdizedi.DestroyInterstitial AdmobAdmanagerForDivAdizedi.DestroyRewardedVideo
            AdmobAdmanagerforPortriatAds.HandleOnAdClosed AdmobAdmanagerforPortriatAds.HandleOnAdFailedToLoad
            AdmobAdmanagerforPortriatAds.HandleOnAdLeavingApplication AdmobAdmanagerforPortriatAds.HandleOnAdLoaded
            AdmobAdmanagerforPortriatAds.HandleOnAdOpened AdmobAdmanagerforPortriatAds.RegisterEventHandlers
            AdmobAdmanagerforPortriatAds.RegisterInterstitialEventHandlers
            AdmobAdmanagerForThirdInterstital.LoadThirdIntersitialAfterDelay
            AdmobAdsManagerForRaveZedAve.BindIntertitialEvents_New AdmobAdsManagerForRaveZedAve.CallOnAdShowEvent
            AdmobAdsManagerForRaveZedAve.HandleOnAdClosed_scnd AdmobAdsManagerForRaveZedAve.HandleOnAdFailedToLoad_scnd
            AdmobAdsManagerForRaveZedAve.HandleOnAdLeavingApplication_scnd AdmobAdsManagerForRaveZedAve.HandleOnAdLoaded_scnd
            AdmobAdsManagerForRaveZedAve.HandleOnAdOpened_scnd AdmobAdsManagerForRaveZedAve.LoadAd
            AdmobAdsManagerForRaveZedAve.ShowAd AdmobAdsManagerForSecondInter.CreateAdsObjects AdmobScript.RewardingUser
            AdmobScript.RewardUser AdmobSmartSegmentationManager.BindRewardedEvents_SmartSegmentation
            AdmobSmartSegmentationManager.CreateAdsObjects
            GameplayManager.LoadIadWithDelay HUD.InternetConnectionDoubleCheck HUD.LoadiAdWithTimeMethod
            LevelSpawnerRaveZedAve.InterstitialAdLoaded RadAvailableCheck.Check2ndRadAvaile
            """
        ),
        (
            "there is only one ad network, so no second one can step in or be missing",
            """
            AdmobAdsManagerCat.On2ndRewardedAdNotAvailable BoosterPopup.OnBackfillAdShown DailyGifts.OnBackfillAdShown
            EnginePaidEvent.Rewarded2ndAd_OnPaidEventWhiskrun FortuneWheel.OnbackfillAdNotShown
            FortuneWheel.OnBackfillAdShown HintManager.OnBackfillAdNotShown HintManager.OnBackfillAdShown
            HUD.OnBackfillAdShown HUD.OnBackfillAdShown_FlyingInventory LevelComplete.OnBackfillAdShown
            StoreMenu.OnBackfillAdShown
            """
        ),
        (
            "a transfer notices a lost connection itself, and its page offers another try",
            "ContentDownloader.InternetChecker ContentDownloader.retryButton"
        ),
        (
            "nobody signs in, and a room is open to anyone who looks for one",
            """
            MultiplayerUIController.FacebookAutoPhoton MultiplayerUIController.FacebookOnly
            MultiplayerUIController.OpenPrivateRaceMode MultiplayerUIController.PrivateMatch
            MultiplayerUIController.PrivateRaceMatchMaking PhotonConnectionManager.CreatePrivateRoom
            """
        ),
        (
            "the duel's own pages search, give up, pause and count its wins",
            """
            LeaderBoardManager.IncrementScore MultiplayerUIController.DisableAll MultiplayerUIController.DisConnectButton
            MultiplayerUIController.OnResumePressed MultiplayerUIController.Reset MultiplayerUIController.SinglePlayer
            """
        ),
    ];
}
