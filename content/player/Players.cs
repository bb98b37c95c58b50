/*
 * Assembles the player's object tree and wires its components together. Each of the four templates
 * calls Make with 0 or 1, and the two for events then pass the result to FlagHuntLevel.Equip. Make
 * works from the inside out: the eye comes first, then the arms and hands that hang from it, then
 * the components that need them, and last the PlayerController, which collects the references.
 * Layers decide who sees what: the player's own camera leaves out the whole body that SeenByOthers
 * adds.
 */
using Gloomhall_5;
using JoyStickNew;

namespace Content.Player;

/// <summary>The player as the boy (0) and the girl (1): eyes, arms, hands, legs and voice.</summary>
static class Players
{
    /// <summary>
    /// Shared by the Walker and the upright figures in Legs, so that both begin with the same size;
    /// the neck height and the tired height are also worked out from Height.
    /// </summary>
    const float Height = 1.15f,
        Radius = 0.24f;

    [Template("Player/Player0")]
    static SceneObject Jory() => Make(0);

    [Template("Player/Player1")]
    static SceneObject Welna() => Make(1);

    [Template("Player/PlayerForEvents0")]
    static SceneObject JoryForEvents() => MakeForEvents(0);

    [Template("Player/PlayerForEvents1")]
    static SceneObject WelnaForEvents() => MakeForEvents(1);

    static SceneObject Make(int character)
    {
        // The number becomes part of the name, so 1 gives "Player1". Tag and layer are set on this
        // root; the eye, arms and seen body get their own below.
        var player = new SceneObject($"Player{character}") { Tag = Constant.TAG.PLAYER, Layer = Layers.Number(Constant.LAYER.PLAYER) };
        player.Add(
            new Walker
            {
                Height = Height,
                Radius = Radius,
                Center = new(0, Height / 2, 0),
            }
        );
        player.Add(new MoveAbleObjects { pushForce = 0.4f });
        player.Add<Body>();
        player.Add<AudioSource>();

        // Each part is made from the ones before it, so the order of these declarations matters.
        // The neck sits at 1.15 - 0.1 = 1.05 metres, and the pivot and eye share that place, as
        // they are given no offset. Arms, grip and front point hang from the eye and therefore
        // turn with the view.
        SceneObject neck = player.Part("Neck", new(0, Height - 0.1f, 0)),
            pivot = neck.Part("CameraPivot"),
            eye = pivot.Part("His eyes"),
            arms = Arms(eye, character),
            grip = eye.Part("Grip", new(0.2f, -0.25f, 0.45f)),
            front = eye.Part("Front point", new(0.12f, -0.12f, 0.5f));
        eye.Tag = Constant.TAG.PLAYER_CAM;
        // Lets the triggers of the first lessons notice that the player has come near.
        eye.Add(new SphereCollider { IsTrigger = true, Radius = 0.08f });
        // The inverted mask shows every layer but the one that SeenByOthers gives to the models of
        // the whole body. Without it the player would look at his own body from inside.
        var camera = eye.Add(
            new Camera
            {
                FieldOfView = 62,
                Near = 0.04f,
                LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERNOTVISIBLELAYER),
            }
        );
        var look = eye.Add<CameraFollowExample>();
        // Starts disabled; the PlayerController gets the reference as currentPlayerShakeEffect.
        var shake = eye.Add(new CameraShake { Enabled = false, shakeAmount = 0.035f });
        neck.Add(new HeadWeight { eye = camera });

        // The arms carry this controller, because their Animator is what its parameters drive. The
        // list from Animations tells it the kind of each parameter.
        var body = arms.Add<PlayerModelController>(b =>
        {
            b.followObject = eye;
            b.animatorController.animationsType = [.. Animations()];
        });
        // Needs the arms to be complete: GripOf looks up both hands and the Animator on them.
        grip.Add(GripOf(arms));

        // The foot is made after the arms, since TrappedFoot takes their Figure so that the hands
        // can reach for it.
        var legs = player.Add(Legs(eye));
        legs.trappedFoot = TrappedFoot.Of(eye, arms, character);
        // The player's own layer is left out, so that his view doesn't stop at himself, and so is
        // SOUNDRANGE.
        var eyes = player.Add(
            new InteractionWithView { layerContainingObjects = ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.SOUNDRANGE) }
        );
        var hands = player.Add(Hands(eye, grip, front, arms));
        var voice = player.Add(
            new PlayerSoundsHaandler
            {
                playerAudioClips = Sounds(character),
                stepSounds = StepSounds.Under("step_"),
                sprintAudioObject = Breath(player, character),
            }
        );
        // Joins landing to the voice, so it has to wait until both exist. FALL_VOICE is one of the
        // types that Sounds lists.
        body.eventOnLanding = new(Call.To(voice, v => v.PlaySound(SoundType.FALL_VOICE)));
        var tiredness = player.Add<PlayerEnergyHandler>();
        player.Add<HideSystem>();
        player.Add<PushesDoorsRound>();
        HidingLesson.AddTo(player);
        TrapLesson.AddTo(player);
        // Comes after the camera only by arrangement; what hides this body from the player is the
        // layer, not the order.
        SeenByOthers(player, character);
        // A bare point at 0.75 metres, passed to the controller as the target for an enemy's rays;
        // it has no collider or model of its own.
        var chest = player.Part("Chest", new(0, 0.75f, 0));

        player.Add(
            new PlayerController
            {
                cameraPivot = pivot,
                controller3DExample = legs,
                cameraFollowExample = look,
                interactionWithView = eyes,
                itemsHolder = hands,
                playerModelController = body,
                playerEnergyHandler = tiredness,
                playerSoundsHandler = voice,
                currentPlayerShakeEffect = shake,
                playerPointForRaycasrFromEnemy = chest,
            }
        );
        return player;
    }

    /// <summary>
    /// The arms must have children named LeftHand and RightHand and an Animator; the null-forgiving
    /// marks only silence the compiler, so a missing one would leave a null in the result. Leaving
    /// out the grip gives its default value.
    /// </summary>
    public static HandGrip GripOf(SceneObject arms, Grip grip = default) =>
        new()
        {
            leftHand = arms.Child("LeftHand")!,
            rightHand = arms.Child("RightHand")!,
            arms = arms.Get<Animator>()!,
            grip = grip,
        };

    /// <summary>How fast and how tall he is when upright, ducked or tired.</summary>
    static Controller3DExample Legs(SceneObject eye) =>
        new()
        {
            mainCamera = eye,
            normalCharacterProperties = new()
            {
                colliderHeight = Height,
                colliderRadius = Radius,
                movementSpeed = 3,
                characterModelYPOS = 0,
            },
            crouchedCharacterProperties = new()
            {
                colliderHeight = 0.62f,
                colliderRadius = Radius,
                movementSpeed = 1.5f,
                characterModelYPOS = -0.4f,
            },
            lowEnergyModeProperties = new()
            {
                colliderHeight = Height - 0.06f,
                colliderRadius = Radius,
                movementSpeed = 2.2f,
                characterModelYPOS = 0,
            },
            movementSpeed = 3,
            sprintSpeed = 5,
        };

    /// <summary>
    /// The three creature effects are built here under the eye, all hidden, so every player owns a
    /// set before anything bites him.
    /// </summary>
    static ItemsHolder Hands(SceneObject eye, SceneObject grip, SceneObject front, SceneObject arms) =>
        new()
        {
            itemsHolderTransform = grip,
            frontPoint = front,
            arms = [arms],
            handItems = [.. Items.Things.InHands()],
            beesParticleOnScreen = Swarms.Bees(eye),
            PiranaFishEffect = Swarms.Piranhas(eye),
            AntsBitenEffect = Swarms.Ants(eye),
        };

    static SceneObject MakeForEvents(int character)
    {
        // Equips a complete player, so whatever changes in Make reaches the event players too.
        var player = Make(character);
        FlagHunt.FlagHuntLevel.Equip(player);
        return player;
    }

    /// <summary>The player's whole body, which every camera but his own can see.</summary>
    static void SeenByOthers(SceneObject player, int character)
    {
        // Character 0 gets Jory and any other number gets Welna, the same split as in Name.
        var body = Copy(character == 0 ? "People/Jory" : "People/Welna").Named("CharacterModel").Under(player.Part("Cocoon"));
        body.Add<SeenBody>();
        var unseen = Layers.Number(Constant.LAYER.PLAYERNOTVISIBLELAYER);
        // Goes through the models one by one, because the camera's mask has to leave out each
        // object that is drawn.
        foreach (var model in body.AllInChildren<Model>())
            model.Object.Layer = unseen;
    }

    static SceneObject Arms(SceneObject eye, int character)
    {
        var arms = Copy($"People/Arms{character}").Named("Arms").Under(eye);
        arms.Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER);
        return arms;
    }

    /// <summary>
    /// Pairs each animation type with the kind of its parameter: a float for FORWARD, bools for
    /// states that last, triggers for the two throws. A new type must be added here under the right
    /// kind to reach the controller.
    /// </summary>
    static IEnumerable<AnimatorParameterType> Animations()
    {
        yield return Kind(AnimationType.FORWARD, ParameterType.FLOAT);
        foreach (
            var type in new[]
            {
                AnimationType.SINGLE_HAND,
                AnimationType.DOUBLE_HAND,
                AnimationType.JUMP,
                AnimationType.CROUCH,
                AnimationType.ONGROUND,
                AnimationType.CLIMB,
            }
        )
            yield return Kind(type, ParameterType.BOOL);
        yield return Kind(AnimationType.THROW_SH, ParameterType.TRIGGER);
        yield return Kind(AnimationType.THROW_DH, ParameterType.TRIGGER);

        static AnimatorParameterType Kind(AnimationType type, ParameterType kind) => new() { animationType = type, parameterType = kind };
    }

    static string Name(int character) => character == 0 ? "jory" : "welna";

    /// <summary>
    /// JUMP_VOICE is listed twice, once with the character's own clip and once with the shared one:
    /// character 0 has "jory_jump" and "jump". WALK and RUN share one clip.
    /// </summary>
    static List<AudioClipType> Sounds(int character) =>
        [
            Clip(SoundType.WALK, "step_wood"),
            Clip(SoundType.RUN, "step_wood"),
            Clip(SoundType.JUMP_VOICE, Name(character) + "_jump"),
            Clip(SoundType.JUMP_VOICE, "jump"),
            Clip(SoundType.FALL_VOICE, Name(character) + "_fall"),
            Clip(SoundType.HURT, Name(character) + "_ouch"),
        ];

    /// <summary>
    /// Hidden at first, with a looping source that plays on waking, so switching the object on
    /// starts the panting and switching it off ends it.
    /// </summary>
    static SceneObject Breath(SceneObject player, int character)
    {
        var breath = player.Part("Breath", new(0, 1, 0)).Hidden();
        breath.Add(
            new AudioSource
            {
                Clip = Clip($"{Name(character)}_pant"),
                Loop = true,
                PlaysOnWake = true,
                Volume = 0.6f,
            }
        );
        return breath;
    }
}
