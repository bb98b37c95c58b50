namespace Tests.Content;

/// <summary>What nothing leads to, and why that is well. A type's name alone stands for the whole type.</summary>
static class DeadEnds
{
    public static readonly (string Why, string Names)[] Known =
    [
        (
            "marks without behaviour, or fields that nobody reads",
            """
            AnimalTrap BaseTween BottumBar CardPopUp ChangeAnimation CopyUtility DetectionSound DisableDetection DisableObjectOnCaught DoorOpenTutorial
            DropScript DummyInteractionController DummyTeacher EnableDetection EnableRigidBodyOnPlayerTrigger HeartBeatEffect HideBtnBllink HideManager
            HintUpdateOnTrigger ItemRefs ItemStatic LightmapScript LinkEnvironmentUtility MoveT NeighborChase ObservableItem OnOffLight PinPinched
            PlayerEnterEvent RandomMovement RotateTutorialScript ShowSprinklesOnFace Slot SpriteChanger StealWallet UMPConsentManagerAppLovin
            VandalizeAnimationChange
            """
        ),
        ("for developers", "DiplayRotationspeed RandomPointsOnNavMesh StopWatchForLevels TargetFrameRate rendert LoadingScreen"),
        (
            "widgets move, fade, type and fit themselves into the window by words of content/widgets",
            """
            CanvasScaleToWidth DisableMessage FadeGraphic FadeInReshail GiftBoxMoveTween ImageFiller ObjectiveDialogTween PlayGIF RectMover ScaleToFit
            ScaleTweenUpdated ScreenSpaceMove SelectedButtonAnimation ToastText TransitionScale1 TypeWriterText UIPaging YAxisBillboard
            TypeWritterEffect.SetTimeForExecution
            """
        ),
        (
            "the camera of a film, of her small picture and of the menu's stage finds its own place",
            """
            CameraAngleChange CameraWaypointMovement EnablePrankDetectBustedCam FindNeibourCameraScript MouseLook2 CameraShake
            CameraFollowExampleMultiplayer.LookAt GameManager.Toggle_SecondaryCamera HUD.ToggleSecondaryPerformance
            """
        ),
        (
            "what can't be seen is never drawn, and the sun stands still, since its shadows are traced",
            "FrustumCulling SkyClock SkyboxAnimator.StartRotating"
        ),
        (
            "people and props of punchlines move and sound by their films, so their clips need no events",
            """
            AnimationController AnimationEvents AnimationEventsProps AnimationHandler BaseVoiceOverManager BullyHitReaction CakeFace CatWalkAnimationEvents
            CustomAnimationEvents KidHitReaction NPC PaintTexturesOnFace PlayerKidReactions PrankSound PudrickAnimationController SoundUtility
            TeaserAnimationEvents VandalizeRun EnemyAnimationController AiLocomotion MainCharacter Teacher Jory ItemAnimatorHelper LabObjects
            """
        ),
        (
            "a level's own words and the guide do it",
            """
            Apply_Interactable CallbackDoor DisableDoor EnableBoxColliderTeacher EnableCakeObject InteractAsDoorOnNeighbour LevelBoundedArea
            RandomObjectsFootStepHandle TrapOverWaypoint DisableObjectOnPlayerTrigger LevelData InteractableItem RedirectPointsManager SpawnRandomObjects
            OpenDoor DogManager UtiltiyScript DoorManual CageDoorInteraction PlankManager WaterPuddle PickableItem SoapSlideReaction
            ItemCollection.Take_ItemValuesFrom LevelBasedItemCollection.AbruptItemDeActivation LevelBaseJoyStick PlayerController.SimpleLevelFail
            WayPointMovement ContextsQueue.PopAndShowInstruction
            """
        ),
        (
            "sounds are started by what makes them",
            "EnvironmentSoundChange RandomBGAudioManager AddBGFadeInAndOut SoundManager SoundManagerdivAdizedi PlaySound FootstepsGuideManager.PassAudioClip FootstepsGuideManager.PlayAudioClip"
        ),
        (
            "ads, consent and downloads here are our own, and raise no event of another network",
            """
            AdmobAdmanagerForDivAdizedi AdmobAdmanagerForThirdInterstital AdmobAdmanagerforPortriatAds AdmobAdsManagerCat AdmobAdsManagerForRaveZedAve
            AdmobAdsManagerForSecondInter AdmobScript AdmobSmartSegmentationManager CanvasManagerOnAds ContentDownloader Demo.ShowWithdrawConsent
            DownloadingPopup.HideDownloadingPopup EnginePaidEvent FirebaseMaxPaidEvents GameplayManager LevelSpawnerRaveZedAve RadAvailableCheck
            SingularPaidEvent UMPConsentManager SchoolSettings.WithdrawConsent HUD.LoadiAdWithTimeMethod HUD.InternetConnectionDoubleCheck
            HUD.OnBackfillAdShown HUD.OnBackfillAdShown_FlyingInventory HintManager.OnBackfillAdShown HintManager.OnBackfillAdNotShown
            LevelComplete.OnBackfillAdShown BoosterPopup.OnBackfillAdShown DailyGifts.OnBackfillAdShown StoreMenu.OnBackfillAdShown
            FortuneWheel.OnBackfillAdShown FortuneWheel.OnbackfillAdNotShown
            """
        ),
        (
            "nobody signs in here, and rooms are open to all",
            """
            LeaderBoardManager PhotonConnectionManager.CreatePrivateRoom MultiplayerUIController.DisConnectButton MultiplayerUIController.DisableAll
            MultiplayerUIController.FacebookAutoPhoton MultiplayerUIController.FacebookOnly MultiplayerUIController.OnResumePressed
            MultiplayerUIController.OpenPrivateRaceMode MultiplayerUIController.PrivateMatch MultiplayerUIController.PrivateRaceMatchMaking
            MultiplayerUIController.Reset MultiplayerUIController.SignOutFromFacebook MultiplayerUIController.SinglePlayer
            """
        ),
        (
            "another button, page or store does the same",
            """
            BackButtonHandler.FortuneWheelClose BuyMoreCoins GetCoinsPopup_Stungun HUD.DoorOpenPressed HUD.EnableCatPopUp HUD.GameOverReward
            HUD.OnPressWithCondition HUD.ShowWaitingBg HUD.Stun HUD.StunRewardedVideo HUD.disableAssitant HUD.hideDoorButton HUD.showDoorCloseButton
            HUD.showDoorOpenButton Assistant.showPanel MainMenu.BuyCoinsForTeaserMode MainMenu.ButtonSound MainMenu.EpisodeIndexRegister
            MainMenu.NotEnoughCoinsCancelPressed MainMenu.SpecialOfferCancelPressed MainMenu.StartWhiskrun MainMenu.updateCoinsValue MenuHeadeHandler
            MiniGameItemPickupHandler OffersPanel Paging.JumpToFirstPage PauseScreen.LoadGamePlay SelectedPlayerModel SpawnedItem StoreMenu.PurchaseItemForUsage
            StoreScript StunnModule TeaserModeScript TeaserModeUIController.DummySettingsBtn TaskPages.ObjectiveInstructorScenerio TestHud.ImageFilling UIManager VGPPressed VGPs PlayerCheck.HideTutorialExit
            """
        ),
        (
            "the pads, and the rules that a button or key of ours drives directly",
            """
            AimTheTarget BotAlertComponent CameraFollowExample Controller3DExample Controller3DExampleMultiplayer DrawProjection DustbinThrow EnemyObservence
            EnergyManager.CheckEnergy EnergyManager.ConsumeEnergyByPercentage FootstepsGuideManager.FootstepButtonState FootstepsGuideManager.StopAnimFootStepButton
            FootstepsGuideManager.TypeofrAdUser FootstepsGuideManager.setTutorialEnabler HUD.ChangePlayerSpeed HintManager.ReplaceContextualHints
            InstructionsManager.SetInstructions InventoryManager.RemoveItem InventoryManager.ResortInventory LocalInventory.SaveAllToPrefs MoveAim
            PlayerEnergyHandler.CheckEnergyRefillPopup PowerupTrigger ThrowItemFromSling ThrowObject TutorialsHandler.NullifyTutorial
            UnlimitedEnergyForSpecificDuration.SetMaxEnergy
            """
        ),
        (
            "scenes of the side modes are set up in another way",
            """
            CatRepositioning DestroyedClassroomSetup GameManager NormalSeeSawMovement ObjectCollector PaperBallAction PinHandler.DelayResetPinStatus
            Platform.turnTweenOff PowerupsVfxFunctionality ResizeQuadEffectController TutorialStepCompletion turnOffTheCharacter
            """
        ),
    ];
}
