using static InLevel;

namespace Gloomhall_5;

/// <summary>Runs a level's lessons, one step at a time.
/// The next step starts when other code reports that the player has done what he was taught.</summary>
public class TutorialsHandler : Component
{
    /// <summary>Seconds until the teacher goes to the player.
    /// She doesn't come looking for somebody who is still learning to walk.</summary>
    const int HeldBack = 20000;

    public static TutorialsHandler? instance
    {
        get => field.IfExists();
        private set;
    }

    public SceneObject? tutorialsHUD;

    /// <summary>The parts of the HUD that are shown after the last step.</summary>
    public List<HUDElementsID> hudElementsAfterwards = [HUDElementsID.ALL_ELEMENTS];
    public TutorialType startingTutorial = TutorialType.MOVEMENT_TUTORIAL;
    public List<Tutorial> tutorials = [];

    public TutorialType currentTutorial;
    public Tutorial? _currentTutorial;
    public float rotationSpeed = 5;
    public bool completeCurrentTutorial;

    Routine? turning;

    /// True once the teacher has come after him. From then on, the lessons no longer keep him from running away.
    bool letsHimRun;

    static HUD Hud => Hub.mhud;

    /// <summary>Whether a step is in progress.</summary>
    public bool IsTeaching => _currentTutorial is { isCompleted: false };

    protected override void OnWake()
    {
        instance?.Object.Destroy();
        instance = this;
        if (!PreferenceManager.AllTutorialsPerformed)
            StartTutorial(startingTutorial);
    }

    public bool CurrentTutorialIs(TutorialType type) => currentTutorial == type;

    // -- a step begins

    /// <summary>Starts the first step of this type that hasn't been done yet.</summary>
    public void StartTutorial(TutorialType type)
    {
        if (type == TutorialType.HINT_TUTORIAL && !Hub.hintManager.IsHintAvailable)
            return;
        HoldHerBack();
        if (tutorials.Find(t => t.tutorialType == type && !t.isCompleted) is not { } step)
            return;
        if (step.gets != ItemName.NONE && Hub.inventoryManager.IsItemInInventory(step.gets))
        {
            StartTutorial(TutorialType.USE_ITEM_TUTORIIAL);
            return;
        }

        Report(step.startLog, ref step.isStartLogGiven);
        // The player isn't led to something that he already has.
        step.tutorialObjects.Switch(!HasAlready(step));
        // While the teacher fills the screen, the step's controls stay hidden. The film shows them when it ends.
        if (!Hub.wayPointMovement.isCameraEnlarged)
            ShowControls(step);
        Hud.FocusElements(step.hudElementsToFocus);
        HoldHim(step);
        _currentTutorial = step;
        currentTutorial = type;
        Tell(step);
        LookAt(step.objectToLookAt);
    }

    static void HoldHerBack()
    {
        Hub.wayPointMovement.remainingTimeToMoveToPlayer = HeldBack;
    }

    void ShowControls(Tutorial step) =>
        Hud.ShowUIElements(
            letsHimRun ? [.. step.hudElementsToShow, HUDElementsID.JOYSTICK, HUDElementsID.TOUCH_PAD] : step.hudElementsToShow
        );

    void HoldHim(Tutorial step) =>
        Controls.Take(
            this,
            letsHimRun
                ? Control.None
                : (step.stopPlayerMovement ? Control.Walk : Control.None) | (step.stopPlayerRotation ? Control.Look : Control.None)
        );

    protected override void OnFrame()
    {
        if (letsHimRun || !IsTeaching || Hub.neighbourController is not { isAlert: true })
            return;
        letsHimRun = true;
        ShowStepAgain();
    }

    /// <summary>Takes away the controls that the current step doesn't need,
    /// after a film, a pause or a panel has given them all back.</summary>
    public void ShowStepAgain()
    {
        if (_currentTutorial is not { isCompleted: false } step)
            return;
        HoldHerBack();
        ShowControls(step);
        HoldHim(step);
    }

    static void Tell(Tutorial step)
    {
        if (step.tutorialText.Length == 0)
            return;
        var says = HasAlready(step) ? step.textForOwner : step.tutorialText;
        Hud.HideInstructionPanels();
        if (Constant.currentEpisode == 1 && Constant.CurrLevel <= 3)
            Hud.ShowInstructionInstant(says, step.instructionMode);
        else
            Hud.ShowInstruction(says, step.instructionMode);
    }

    static bool HasAlready(Tutorial step) => step.gets != ItemName.NONE && Owns(step.gets);

    void LookAt(SceneObject? target)
    {
        turning?.Stop();
        if (!target.Exists())
            return;
        if (Constant.currentEpisode != 1 || Constant.CurrLevel != 2)
            Controls.Change(this, Control.Look, isTaken: true);
        turning = Run(TurnView(target));
    }

    IEnumerator<Wait> TurnView(SceneObject target)
    {
        if (Hub.playerCam is not { Parent: { } turned } eye)
            yield break;
        var wanted = Turn.Towards(target.Position - eye.Position);
        do
        {
            turned.Rotation = Quaternion.Slerp(turned.Rotation, wanted, Math.Min(1, rotationSpeed * Time.Delta));
            yield return Wait.EndOfFrame;
        } while (turned.Exists() && (Turn.Angles(wanted) - turned.Angles).LengthSquared() > 0.2f);
        HoldHim(_currentTutorial!);
    }

    // -- a step is done

    public void CompleteTutorial(TutorialType type)
    {
        foreach (var step in tutorials)
        {
            if (step.tutorialType != type)
                continue;
            Report(step.completionLog, ref step.isCompleteLogGiven);
            if (_currentTutorial is not { } running)
                continue;
            if (running.hideObjectsOnCompletion)
                running.tutorialObjects.Switch(false);
            running.isCompleted = true;
            if (running.isLevelMarkTutorial)
                Hub.levelSpawner.CheckForTutorialLevel();
        }
        PreferenceManager.SetGivenTutorialPerformed(type);
        Hud.HideInstructionPanels();
        Hud.instructionManager.ShowTextAtInstruction("");
    }

    public void CompleteCurrentTutorial() => CompleteTutorial(currentTutorial);

    /// <summary>Ends the lessons. The player gets all his controls back, and the teacher can come looking for him again.</summary>
    public void CompleteCurrentTutorials()
    {
        CompleteCurrentTutorial();
        currentTutorial = TutorialType.NONE;
        Hud.FocusElements(HUDElementsID.NONE);
        Hud.ShowUIElements(hudElementsAfterwards);
        Hud.instructionManager.ShowCurrentInstruction();
        Hub.wayPointMovement.remainingTimeToMoveToPlayer = Hub.wayPointMovement.remainingTimeValue;
        Object.Destroy();
    }

    public void NullifyTutorial() => currentTutorial = TutorialType.NONE;

    static void Report(string design, ref bool isGiven)
    {
        if (design.Length == 0 || isGiven)
            return;
        isGiven = true;
        Constant.LogDesignEvent(design);
    }

    // -- called after the player has done something

    /// <summary>Called when he has opened the hints.</summary>
    public void HintTutorialStartHandling() => GoOn([TutorialType.HINT_TUTORIAL], TutorialType.REVEAL_HINT_TUTORIAL);

    public void CameraTutorialHandling() => GoOnTo(TutorialType.FOOTSTEP_TUTORIAL);

    public void HandlePostPurchaseTutorial() =>
        GoOn([TutorialType.STORE_TUTORIAL, TutorialType.ITEM_PURCHASE_TUTORIAL], TutorialType.ITEM_EQUIP_TUTORIAL);

    void GoOn(TutorialType[] from, TutorialType to)
    {
        if (from.Contains(currentTutorial))
            GoOnTo(to);
    }

    public void GoOnTo(TutorialType next)
    {
        CompleteCurrentTutorial();
        StartTutorial(next);
    }

    public static bool Owns(ItemName item) => Economy.Wallet.GetItemCount(item) > 0;

    /// <summary>Gives the player the coins for an item that a lesson tells him to buy.</summary>
    public void GiveCoinsFor(ItemName item, string placement)
    {
        if (InventoryList.instance is not { localInventory: { } wallet } catalog || catalog.GetItem(item) is not { price: var price })
            return;
        wallet.currentCoins += price;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", price, "Tutorial", currentTutorial.ToString());
        Economy.ReportEarned("Coins", price, placement, "Free");
    }

    /// <summary>Called when he has drunk the energy drink.</summary>
    public void EnergyTutorialCompletionHandling()
    {
        if (currentTutorial is not (TutorialType.ITEM_EQUIP_TUTORIAL or TutorialType.STORE_TUTORIAL))
            return;
        PreferenceManager.IsEnergyTutorialPlayed = true;
        CompleteCurrentTutorials();
        CloseStock();
    }

    /// <summary>Called when he has found an energy drink in the house, or drunk one of his own.
    /// That ends the lesson, which would otherwise send him to his bag or the store for one.</summary>
    public void EnergyFoundHandling()
    {
        if (currentTutorial != TutorialType.ENERGY_TUTORIAL)
            return;
        PreferenceManager.IsEnergyTutorialPlayed = true;
        CompleteCurrentTutorials();
    }

    /// <summary>Called when the player has got an item. If the current step tells him to get it, that step is done.</summary>
    public void HasNow(ItemName item)
    {
        if (IsTeaching && _currentTutorial!.gets == item)
            GoOnTo(TutorialType.USE_ITEM_TUTORIIAL);
    }

    /// <summary>Called when he has taken the lock pick out of the stock.</summary>
    public void LockPickTutorialCompletionHandling()
    {
        GoOnTo(TutorialType.USE_ITEM_TUTORIIAL);
        CloseStock();
    }

    /// <summary>Called when he has bought a drink in the store. He drinks it at once.</summary>
    public void EnergyStoreTutorialHandling()
    {
        Hud.FocusElements(HUDElementsID.NONE);
        EnergyManager.Instance?.RefillEnergyByDrink(false);
        EnergyTutorialCompletionHandling();
        if (StoreMenu.Instance is not { } store)
            return;
        store.storeTabsMenu.Active = false;
        store.Toggle_TutorialBlock(false);
        store.tutorialInstructionBox.Active = false;
    }

    static void CloseStock()
    {
        Hub.stockInventory.normalizeInventory();
        Hub.stockInventory.Object.Active = false;
    }
}
