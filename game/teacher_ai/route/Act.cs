using Gloomhall_5;

/// <summary>
/// One part of what the teacher does, as a level describes it: how she moves and looks,
/// what her camera shows, what she says, and what is shown and hidden around her.
/// </summary>
/// <remarks>Each part runs on the component that asks for it, so it stops when that component's other routines do.</remarks>
readonly record struct Act
{
    public Enemy_States State { get; init; }
    public float Speed { get; init; }
    public Enemy_Face_States Face { get; init; }
    public Enemy_Hold_Item_WithTwoHands Hands { get; init; }

    public (float Weight, float After) OneArm { get; init; }
    public (float Weight, float After) TwoArms { get; init; }
    public (float Weight, float After) LeftArm { get; init; }
    public (float Weight, float After) FaceLayer { get; init; }

    public (Vector3 Angle, Vector3 Position, float FieldOfView) Camera { get; init; }

    public AudioClip? Line { get; init; }
    public float LineAfter { get; init; }

    public (List<SceneObject?> Things, List<float> After) Shown { get; init; }
    public (List<SceneObject?> Things, List<float> After) Hidden { get; init; }
    public (List<InteractableItem?> Things, List<float> After) Usable { get; init; }
    public (List<InteractableItem?> Things, List<float> After) Useless { get; init; }
    public (List<EnemyHoldingItems> Things, List<float> After) Taken { get; init; }
    public (List<EnemyHoldingItems> Things, List<float> After) PutAway { get; init; }

    public void Move(EnemyAnimationController front) => front.ChangeAnimationState(State, Speed, Face, Hands);

    public void SetLayers(Component owner, EnemyAnimationController front)
    {
        owner.Run(front.ChangeLayerWeights(AnimationLayerNames.OneArmLayer, OneArm.Weight, OneArm.After));
        owner.Run(front.ChangeLayerWeights(AnimationLayerNames.TwoArmLayer, TwoArms.Weight, TwoArms.After));
        owner.Run(front.ChangeLayerWeights(AnimationLayerNames.LeftArmLayer, LeftArm.Weight, LeftArm.After));
        owner.Run(front.ChangeLayerWeights(AnimationLayerNames.FaceLayer, FaceLayer.Weight, FaceLayer.After));
    }

    public void Film(WayPointMovement route) => route.SetSecondaryCameraProperties(Camera.Angle, Camera.Position, Camera.FieldOfView);

    /// <summary>Shows and hides things in the house and in her hands.</summary>
    public void SwitchThings(Component owner, AnimationEvents? hands)
    {
        DelayedSwitch.RunByFirstPlace(owner, Shown.Things, Shown.After, true);
        DelayedSwitch.RunByFirstPlace(owner, Hidden.Things, Hidden.After, false);
        SwitchHeld(owner, hands);
    }

    public void SwitchHeld(Component owner, AnimationEvents? hands)
    {
        if (hands == null)
            return;
        DelayedSwitch.Run(owner, Taken.Things.ConvertAll(hands.GetEnemyObject), Taken.After, true);
        DelayedSwitch.Run(owner, PutAway.Things.ConvertAll(hands.GetEnemyObject), PutAway.After, false);
    }
}
