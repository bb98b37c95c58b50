using static InLevel;

/// <summary>
/// What the teacher's clips call while they play: things in her hands, her face and eyes, camera angles, lines and props.
/// Also keeps track of what she holds.
/// </summary>
/// <remarks>The clips call these methods by name, so the names must never change.</remarks>
public partial class AnimationEvents : Component
{
    /// <summary>The teacher's root object.</summary>
    [Required]
    public SceneObject neighbor = null!;

    public List<BodyPartEntity> bodyParts = [];
    public SceneObject? NeighborTransform,
        myJacket,
        upperTeeth,
        lowerTeeth;

    /// <summary>One slot for each thing she can hold, filled when the thing is first needed.</summary>
    [Fresh]
    public List<SceneObject?> holdingItemsList = [.. new SceneObject?[Enum.GetValues<EnemyHoldingItems>().Length]];

    public SceneObject? GlassInHand,
        GlassOnTable,
        Water;
    public AudioClip? SnortingClip,
        explosionAudio;
    public SceneObject? CupOfTea,
        forceOnCupDiretion;
    public SceneObject?[] FingersAfterTrap = [];
    public SceneObject? steamFromEars,
        DustingCloth,
        MouseTrap;

    /// <summary>The cameras for a lost level, one for each child the player can be.</summary>
    public SceneObject?[] cameraForLevelFail = [];

    public SceneObject? burntHair,
        TeacherPositionInTub,
        burpEffect;
    public Animator? gunSimpleShoot;
    public AudioClip? burpSoundEffect,
        beesBittenClip;
    public SceneObject? Fire_Extinguisher_Throw,
        FireBucketParticles;
    public Vector3 childlocalposition,
        childlocalrotation,
        parentlocalrotation;
    public string itemsFolderPrefix = "EnemyHandsItems";

    public Model? l_eye,
        r_eye,
        face,
        body;

    public Material? normalEyes_Material,
        redEyes_Material,
        greenEyes_Material,
        tearsInEyes_Material,
        cakeOnFace_Material,
        faceBomb_Material,
        bodyBombMaterial,
        rashOnFace_Material,
        tannicFace_Material,
        choclateFaceMaterial,
        choclateBodyMaterial;

    public SceneObject? SleepingParticle,
        cakeSplattersOnFace,
        cakeOnBody;
    public SceneObject?[] itemsForThrowingWhileSearching = [];
    public AudioClip? scream,
        clipOnGetup;
    public SceneObject? endCinematicCamera,
        itemPosForRightHand,
        itemPosForLeftHand;
    public bool isSleeping;

    static NeighbourController Teacher => Hub.neighbourController;
    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    protected override void OnEnabled()
    {
        if (IsSingle)
            Reset();
    }

    protected override void OnStart() => DisableTeeth();

    public void Reset()
    {
        SetOpacity(tearsInEyes_Material, Invisible);
        SetOpacity(cakeOnFace_Material, Invisible);
    }

    public void DisableTeeth()
    {
        foreach (var row in new[] { upperTeeth, lowerTeeth })
            if (row != null)
                row.LocalPosition -= new Vector3(0, 0, 0.2f);
    }

    // -- what she holds

    public SceneObject GetEnemyObject(EnemyHoldingItems item)
    {
        var at = (int)item;
        if (holdingItemsList[at].Exists())
            return holdingItemsList[at]!;

        var path = $"{itemsFolderPrefix}\\{item}";
        var made = Resources.Has(path) ? Resources.Clone(path) : null;
        if (made?.Get<EnemyHandObject>() is { } held)
        {
            var part = bodyParts.Find(p => p.bodyPartIdentity == held.bodyPartToAttachWith)?.bodyPartTransform;
            made.SetParent(part ?? Object, keepWorldPose: false);
            held.Initialize();
        }
        else
        {
            Log.Once($"The teacher has no \"{path}\" to hold; her hands stay empty");
            made ??= World.Place(new SceneObject(item.ToString()));
        }
        // Hidden at first, because the caller decides when to show it.
        made.Active = false;
        holdingItemsList[at] = made;
        return made;
    }

    /// <summary>Puts away everything except a face mask that she wears.</summary>
    public void DisableAllHoldingItems()
    {
        TakeOffLooks();
        for (var i = 0; i < holdingItemsList.Count; i++)
            if (holdingItemsList[i] is { Active: true } held && held.Exists() && i != (int)EnemyHoldingItems.FaceMask)
                held.Active = false;
    }

    public void ToggleItem(EnemyHoldingItems item, bool on) => GetEnemyObject(item).Active = on;

    /// <summary>Index of the thing among those she can hold, or -100 for anything else.</summary>
    public int EnemyObjectIndex(SceneObject held) => holdingItemsList.IndexOf(held) is >= 0 and var at ? at : -100;

    public EnemyHoldingItems GetItemIdentity(SceneObject held) => (EnemyHoldingItems)EnemyObjectIndex(held);

    public void CheckItem() => Logger.Log(holdingItemsList[(int)EnemyHoldingItems.Foundation]);

    public void ShowChampa() => ToggleItem(EnemyHoldingItems.Champaign, true);

    public void ToggleChampaignSpilling(int i) => ToggleItem(EnemyHoldingItems.Champaign, i == 1);

    public void ToggleChampaignCorkAndCover(int i)
    {
        ToggleItem(EnemyHoldingItems.ChampaignCorkWithCover, i == 1);
        Later(nameof(ToggleStuff), 0.1f);
    }

    public void ToggleStuff()
    {
        ToggleItem(EnemyHoldingItems.BottleCover, true);
        ToggleItem(EnemyHoldingItems.ProjecileCork, true);
    }

    public void ShowBeeHiveInHand(int fl) => ToggleItem(EnemyHoldingItems.BeeHive, fl == 1);

    public void ShowBeesOnFace(int u) => ToggleItem(EnemyHoldingItems.BeesAroundFace, u == 1);

    public void EnableStarsOnHead() => ToggleItem(EnemyHoldingItems.StarsOnHead, true);

    public void DisableStarsOnHead() => ToggleItem(EnemyHoldingItems.StarsOnHead, false);

    public void EnableMaskPeelingSmoothly() => PeelMask(EnemyHoldingItems.FaceMaskForSmoothPeel);

    public void EnableMaskPeelingRoughly() => PeelMask(EnemyHoldingItems.FaceMaskForRoughPeel);

    void PeelMask(EnemyHoldingItems peeled)
    {
        holdingItemsList[(int)EnemyHoldingItems.FaceMask].Switch(false);
        holdingItemsList[(int)peeled].Switch(true);
    }

    // -- animator and voice

    public void AngryFace() => Get<Animator>()?.Trigger(EnemyAnimationController.Triggers.Angry);

    public void PainOnFace() => Get<Animator>()?.Trigger(EnemyAnimationController.Triggers.Pain);

    public void FearOnFace() => Get<Animator>()?.Trigger(EnemyAnimationController.Triggers.Fear);

    public void ShockedFace() => Get<Animator>()?.Trigger(EnemyAnimationController.Triggers.Shock);

    public void ReduceLayerWeight() => Get<Animator>()?.SetLayerWeight((int)AnimationLayerNames.OneArmLayer, 0);

    public void IncreaseLayerWeight() => Get<Animator>()?.SetLayerWeight((int)AnimationLayerNames.OneArmLayer, 1);

    public void SetFaceAnimationWeight(float weight) => Teacher.EnemyAnimator.SetLayerWeight((int)AnimationLayerNames.FaceLayer, weight);

    public void ResetFaceLayer()
    {
        Run(Teacher.animationController.ChangeLayerWeights(AnimationLayerNames.FaceLayer, 0, 0));
    }

    /// <summary>Plays a clip at the end of the film of a hit.
    /// Does nothing if she is busy with something else by then.</summary>
    public void ActWhilePausing(string clip)
    {
        if (Teacher.Doing == Doing.Pausing)
            Get<Animator>()?.Perform(Resources.Get<Moves>("People/Moves")!.Clip(clip));
    }

    static void Speak(AudioClip? clip)
    {
        if (clip != null)
            Teacher.lipSyncReference.Say(clip);
    }

    public void BittenPlayDialogue() => Speak(beesBittenClip);

    public void PlayDialogueOnGetUp() => Speak(clipOnGetup);

    public void EnableSleepingState() => isSleeping = true;

    public void DisableSleepingState() => isSleeping = false;

    // -- where she is put

    public void PositionSet() => PutHer(NeighborTransform);

    public void SetTeacherPosition()
    {
        TeacherPositionInTub?.Detach();
        PutHer(TeacherPositionInTub);
    }

    void PutHer(SceneObject? place)
    {
        if (place == null)
            return;
        if (neighbor.Get<Agent>() is { } agent)
            agent.Enabled = false;
        // She may still be gliding to the spot where she does her task.
        Tween.Stop(neighbor);
        neighbor.MoveTo(place.Position, place.Rotation);
    }

    // Her clips call these, so they must exist, but they do nothing.
    public void EnableNormalMaterials() { }

    public void EnableSleepingTexture() { }

    public void DisableSleepingTexture() { }

    public void SnortingSound() { }

    public void EnableCupInHand() { }

    public void DisableCupFromHand() { }

    public void EnableTeeth() { }

    public void ShowSwellFace(int fl) { }

    public void ShakeSecondaryCameraUpDown(float Camangle) { }
}
