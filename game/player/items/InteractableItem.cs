using static InLevel;

namespace Gloomhall_5;

/// <summary>Something that the player can look at and use with the interact button.
/// Using it plays its sound, shows a hint, and shows or hides other objects.</summary>
/// <remarks>
/// A level brings invisible copies of objects in the house, marked <see cref="isLevelObject"/>, with the settings that it needs.
/// When such a copy touches its twin, the object in the house takes over the copy's settings and the copy disappears.
/// </remarks>
public class InteractableItem : Item
{
    public bool isInteractable = true;

    /// <summary>True if the object can be used more than once.</summary>
    public bool isIterative = true;

    /// <summary>If true, using the object stops the level's instructions from moving on.</summary>
    public bool alterContextUpdation;

    /// <summary>True for an invisible copy in a level's template that carries the level's settings for an object in the house.</summary>
    public bool isLevelObject;

    /// <summary>True for an entry in the level's list of items.
    /// It gives its settings to any item of the same name that is looked at.</summary>
    public bool isUseForLevelItem;

    /// <summary>The index of the instruction that is revealed when the object is used; only values above 0 count.</summary>
    public int hintIndex = -100;

    /// <summary>True while the player is looking at the object.</summary>
    [Fresh]
    public bool isDetected;

    /// <summary>The text that is shown while the player is looking at the object.</summary>
    public string toolTipTex = "";

    public Collider? objectCollider;

    /// <summary>How many seconds a dropped item can fall and roll before it is fixed in place.</summary>
    public float rigidBodyDeactivationTime = 2;

    /// <summary>The item's weight when it falls; ignored unless above 0.</summary>
    public float explicitWeight = -100;

    public AudioSource? _audioSource;

    /// <summary>Switched on while the object makes a sound, so that the teacher can hear it.</summary>
    public SphereCollider? soundRangeCollider;

    public AudioClipType[] audioClips = [];

    // Other objects that are shown or hidden when this one is used, and their delays in seconds.
    public SceneObject?[] objectsToEnable = [],
        objectsToDisable = [];
    public InteractableItem?[] interactableItemsToEnable = [],
        interactableItemsToDisable = [];
    public float[] objectsEnableTime = [],
        objectsDisableTime = [],
        interactableObjectsEnableTime = [],
        interactableObjectsDisableTime = [];

    /// <summary>The prank target that this item was put on.</summary>
    [Fresh]
    public ItemPlacer? parentPlacer;

    /// <summary>Passed on to the footsteps guide, which ignores it.</summary>
    public bool islevelItem;

    /// <summary>If this is a level's copy of a thing in the house: the thing itself, which has taken over the copy's settings.</summary>
    public SceneObject? referringGameObject;

    protected override void OnStart() => _audioSource ??= Get<AudioSource>();

    /// <summary>Returns whether the interact button offers to use the object.</summary>
    public virtual bool CanBeUsed => isInteractable;

    public void ToggleIneractable(bool b) => isInteractable = b;

    // -- being looked at

    /// <summary>Called when the player starts or stops looking at the object.
    /// <see cref="InteractionWithView"/> decides what the button does.</summary>
    public virtual void OnDetected(bool b)
    {
        if (b == isDetected)
            return;
        isDetected = b;
        if (b)
            GiveItemInfo();
        else
            HideItemInfo();
    }

    public virtual void GiveItemInfo()
    {
        if (toolTipTex.Length > 0)
            Hub.mhud.ShowObjectInstruction(toolTipTex, 1);
    }

    public virtual void HideItemInfo()
    {
        if (toolTipTex.Length > 0)
            Hub.mhud.HideObjectInstruction();
    }

    // -- being used

    public virtual void OnInteraction()
    {
        ReportUse(Object);
        if (objectCollider.Exists())
            objectCollider.Enabled = isIterative;
        isInteractable = isIterative;
        if (_audioSource.Exists())
            PlaySound(SoundType.ON_INTERACT);
        OnDetected(false);
        if (hintIndex > 0)
            RevealHint();
        if (alterContextUpdation)
            Hub.canUpdateContext = false;
        ManipulateActivationObjects();
        ManipulateDeActivationObjects();
        ManipulateInteracableActivation();
        ManipualteInteractableDeActivation();
    }

    /// <summary>Tells the footsteps guide that the player has found the object.</summary>
    protected void ReportUse(SceneObject? target) => FootstepsGuideManager.instance?.DisableUsedFootsteps(islevelItem, target ?? Object);

    protected void RevealHint() => Hub.levelSpawner.currentLevelObject?.RevealInstruction(hintIndex);

    // -- showing and hiding other objects when this is used

    public virtual void SimpleManipulateActivationObjects() => objectsToEnable.Switch(true);

    public virtual void SimpleManipulateDeActivationObjects() => objectsToDisable.Switch(false);

    public virtual void ManipulateActivationObjects() => Switch(objectsToEnable, objectsEnableTime, true);

    public virtual void LevelColliderObjectsManipulation() { }

    public virtual void ManipulateDeActivationObjects() => Switch(objectsToDisable, objectsDisableTime, false);

    public virtual void ManipulateInteracableActivation() => Switch(interactableItemsToEnable, interactableObjectsEnableTime, true);

    public virtual void ManipualteInteractableDeActivation() => Switch(interactableItemsToDisable, interactableObjectsDisableTime, false);

    protected void Switch(SceneObject?[] objects, float[] delays, bool on)
    {
        for (var i = 0; i < objects.Length; i++)
            Run(ObjectManipulation(objects[i], DelayedSwitch.DelayAt(this, delays, i), on));
    }

    void Switch(InteractableItem?[] items, float[] delays, bool on)
    {
        for (var i = 0; i < items.Length; i++)
            Run(InteractableObjectsManipulation(items[i], DelayedSwitch.DelayAt(this, delays, i), on));
    }

    /// <summary>Shows or hides an object after a delay. For a level's copy of a thing in the house, switches that thing.</summary>
    public virtual IEnumerator<Wait> ObjectManipulation(SceneObject? target, float time, bool enable)
    {
        if (target == null)
            yield break;
        var actual = UtilityMethods.GetActualObject(target);
        yield return Wait.Seconds(time);
        actual.Switch(enable);
    }

    public virtual IEnumerator<Wait> InteractableObjectsManipulation(InteractableItem? item, float time, bool enable)
    {
        yield return Wait.Seconds(time);
        if (item.Exists())
            item.isInteractable = item.Enabled = enable;
    }

    // -- sounds

    public virtual IEnumerator<Wait> PlaySound(SoundType type, float wait)
    {
        Logger.Log("Sound Routine");
        yield return Wait.Seconds(wait);
        PlaySound(type);
    }

    public virtual void PlaySound(SoundType type)
    {
        if (!_audioSource.Exists())
            return;
        _audioSource.Enabled = true;
        foreach (var sound in audioClips)
        {
            if (sound.clipType != type)
                continue;
            if (soundRangeCollider.Exists())
                soundRangeCollider.Enabled = true;
            if (sound.audioClip == null)
                continue;
            if (sound.audioPlayType == AudioPlayType.LOOP_SOUND)
            {
                _audioSource.Clip = sound.audioClip;
                _audioSource.Loop = true;
                _audioSource.Play();
                Later(nameof(StopSound), sound.loopTime);
            }
            else
            {
                _audioSource.PlayOnce(sound.audioClip);
                Later(nameof(StopSound), sound.audioClip.Seconds);
            }
        }
    }

    public void StopSound()
    {
        if (_audioSource.Exists())
        {
            _audioSource.Loop = false;
            _audioSource.Stop();
            _audioSource.Enabled = false;
        }
        if (soundRangeCollider.Exists())
            soundRangeCollider.Enabled = false;
    }

    // -- taking over the settings of the copy that a level puts in the same place

    /// <summary>To change this object, a level puts a copy of it in the same place.
    /// This takes over the copy's settings. Afterwards, both use the same lists.</summary>
    public virtual void TakeValuesFrom(InteractableItem? source)
    {
        if (!source.Exists())
        {
            Log.Error("Revisit the Editor Data On: " + Name);
            return;
        }
        itemName = source.itemName;
        itemType = source.itemType;
        objectsToEnable = source.objectsToEnable;
        objectsToDisable = source.objectsToDisable;
        interactableItemsToEnable = source.interactableItemsToEnable;
        interactableItemsToDisable = source.interactableItemsToDisable;
        interactableObjectsEnableTime = source.interactableObjectsEnableTime;
        interactableObjectsDisableTime = source.interactableObjectsDisableTime;
        hintIndex = source.hintIndex;
        alterContextUpdation = source.alterContextUpdation;
        source.referringGameObject = Object;
        objectsEnableTime = source.objectsEnableTime;
        objectsDisableTime = source.objectsDisableTime;
        isIterative = source.isIterative;
        audioClips = source.audioClips;
    }

    public virtual void TakeItemValuesFrom(ItemCollection? source)
    {
        if (source == null)
            itemName = ItemName.NONE;
        else if (source.itemName == itemName)
            TakeValuesFrom(source);
    }

    public virtual void TakePlacerValuesFrom(ItemPlacer? source)
    {
        if (source == null)
            itemName = ItemName.NONE;
        else if (source.itemName == itemName)
            TakeValuesFrom(source);
        else
            Log.Error($"Return for {Name} : {source.Name}");
    }

    // -- for items that can be carried; other objects do nothing here

    public virtual void DropItem(bool isOnlyExcluding) => Logger.Log("Drop Item");

    public virtual IEnumerator<Wait> Toggle_Kinmatic(bool kinematic, float wait)
    {
        yield return Wait.NextFrame;
    }

    public virtual void AddDropForce(Vector3 direction, float force) { }

    public virtual void ApplyObjectOnPoint(Vector3 point, float time, Vector3 eulerAngles, bool FollowRotation) { }

    public virtual void Hide() => Logger.Log("Hide Item");

    public virtual void Select() { }
}
