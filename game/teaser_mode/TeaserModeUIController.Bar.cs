using static Constant;
using static TeaserInventoryManager;

/// <summary>The bar of props: one is chosen at a time, and hovers in front of the teacher until it is used.</summary>
public partial class TeaserModeUIController
{
    /// <summary>The props' templates, by position on the bar.</summary>
    public SceneObject[] ObjectsToTease = [];

    [Beside(nameof(ObjectsToTease))]
    public SceneObject[] selectedImages = [];

    [Beside(nameof(ObjectsToTease))]
    public AudioClip?[] objectSelectSounds = [];

    /// <summary>The labels that say how many of each prop are left. Chalk and paper, which are free, have none.</summary>
    public Label[] Quantity = [];

    [Required]
    public SceneObject PositionOfObjectToEnable = null!;

    [Fresh]
    public SceneObject? enabledObject;

    /// <summary>The position of the chosen prop on the bar, or -1.</summary>
    [Fresh]
    public int enabledObjectIndex = -1;

    public bool IsAnyObjectEnabled => enabledObjectIndex >= 0;

    public void FillQuantities()
    {
        for (var i = 0; i < Quantity.Length; i++)
            Quantity[i].Text = Owned(i).ToString();
    }

    /// <param name="ObjectIndex">The prop's index in the saved list of props. Chalk (-2) and paper (-1) are free, and not in it.</param>
    public void EnableObject(int ObjectIndex)
    {
        teaserAnimationController.EndEncore();
        if (isItemApplying)
            return;
        EndLesson();
        var place = ObjectIndex + FreeProps;
        var wasChosen = place == enabledObjectIndex;
        LogDesignEvent((wasChosen ? "TeaserMode:ItemUnSelected:" : "TeaserMode:ItemSelected:") + teaserInventoryManager.GetItemName(place));
        ClearSelection();
        if (wasChosen)
            return;

        SoundManager.instance?.PlaySingle(objectSelectSounds[place], 1);
        if (ObjectIndex >= 0 && Owned(ObjectIndex) <= 0)
        {
            LogDesignEvent("TeaserMode:ItemSelected:NotAvailable:ShowStore");
            StorePanel.Active = true;
            return;
        }
        enabledObjectIndex = place;
        selectedImages[place].Active = true;
        enabledObject = PlaceObject(place);
    }

    /// <summary>A player who finds the props or the store by himself needs no lesson.</summary>
    void EndLesson()
    {
        if (Tutorial_.Active)
            Tutorial_.Get<TeaserModeTutorial>()!.End();
    }

    public SceneObject PlaceObject(int place) => ObjectsToTease[place].Clone(position: PositionOfObjectToEnable.Position);

    public void RemovePlacedObject()
    {
        if (!IsAnyObjectEnabled)
            return;
        ClearSelection();
        ResetValues();
    }

    /// <summary>Accepts input again, unless the visit is over.</summary>
    public void ResetValues() => isItemApplying = isTimeOver;

    /// <summary>Accepts no input for this many seconds.</summary>
    public void BlockFor(float seconds)
    {
        isItemApplying = true;
        Cancel(nameof(ResetValues));
        Later(nameof(ResetValues), seconds);
    }

    void ClearSelection()
    {
        if (!IsAnyObjectEnabled)
            return;
        // A removal that is still planned for this prop would take the next one away.
        Cancel(nameof(RemovePlacedObject));
        selectedImages[enabledObjectIndex].Active = false;
        // Otherwise the prop's clip would run on until the end of this step, and might call a method of the teacher's after she has gone.
        enabledObject?.Active = false;
        enabledObject?.Destroy();
        enabledObject = null;
        enabledObjectIndex = -1;
    }
}
