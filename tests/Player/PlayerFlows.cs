/*
 * Plays the practice room, and a few whole levels, as a player would, and checks speed, view,
 * pockets, traps, energy, stock, ladder and hiding. A test starts a Pilot, which builds the scene,
 * and steers with the pilot's steps, Hand and Input. It reads the outcome from the game's managers
 * through the short properties at the top. Those ask GameManager and the other singletons anew at
 * each use, so they still fit after a restart. The waits between steps belong to the tests,
 * because things fly, postures change and scenes end over time.
 */
using Gloomhall_5;
using JoyStickNew;
using static ItemName;

namespace Tests;

/// The player in the practice room, moved with keys and mouse alone.
public class PlayerFlows
{
    static GameManager Hub => GameManager.Instance!;
    static PlayerController Player => Hub.playerController!;
    static Controller3DExample Legs => Player.controller3DExample;
    static InventoryManager Pockets => Hub.inventoryManager;
    static EnergyManager Energy => EnergyManager.Instance!;
    static LocalInventory Stock => InventoryList.instance!.localInventory;
    static bool CanUse => Hub.mhud.interactButton.IsUsable;

    static string Held => Pockets.currentItem?.itemName.ToString() ?? "nothing";
    /// <summary>
    /// An empty pocket shows as a dash, so the text also tells which pocket a thing is in.
    /// </summary>
    static string Pocketed => string.Join(" ", Pockets.inventoryItems.Select(i => i.Exists() ? i.itemName.ToString() : "-"));

    // -- who plays

    [Theory]
    [InlineData(1, "Welna")]
    [InlineData(9, "Jory")]
    public void The_chosen_child_plays_even_after_a_restart_and_a_damaged_choice_is_the_boy(int choice, string name)
    {
        var pilot = Pilot.Starts("PracticeRoom");
        // The choice is written while the first room runs and takes effect with the restart. 9
        // stands for a damaged value and has to lead to the boy.
        PreferenceManager.CurrentCharacterIndex = choice;
        pilot.Restarts("PracticeRoom");
        Assert.Contains(name, Player.Object.InChildren<SkinnedModel>()!.Mesh!.Name);
    }

    // -- moving

    [Theory]
    [InlineData("", 3.9f)]
    [InlineData("crouched", 1.95f)]
    [InlineData("tired", 2.86f)]
    [InlineData("runs", 6.5f)]
    [InlineData("with half the stick", 3.9f)]
    [InlineData("made faster than he runs", 9.1f)]
    public void Each_way_of_walking_has_its_speed(string how, float metresASecond)
    {
        var pilot = Pilot.Starts("PracticeRoom").WalksTo(new Vector3(2, 0, 4));
        Player.cameraFollowExample.LookAlong(Vector3.UnitZ);
        if (how == "crouched")
            pilot.Presses(Key.C);
        // Lowering the energy is all it takes to make him tired; the wait before he sets off lets
        // the new state come into force.
        if (how == "tired")
            Energy.currentEnergy = 20;
        if (how == "runs")
            Hand.Hold(Key.LeftShift);
        // 9.1 is well above the 6.5 of running, so a raised speed mustn't be cut down to that of a
        // run.
        if (how == "made faster than he runs")
            Legs.originalSpeed = 7;
        pilot.Waits(0.5f);
        if (how == "with half the stick")
            PullsStickHalfUp();
        else
            Hand.Hold(Key.W);
        // Measuring starts after 0.4 s, so that getting up to speed isn't counted.
        pilot.Waits(0.4f);
        var before = Player.Position;
        pilot.Waits(0.5f);
        // The way covered in half a second is doubled to give metres a second: 1.95 m make 3.9.
        Assert.Equal(metresASecond, Vector3.Distance(before, Player.Position) * 2, 0.1f);

        void PullsStickHalfUp()
        {
            pilot.Presses(Key.Tab);
            var knob = WidgetLayer.MiddleOf(Hub.mhud.JoyStick)!.Value;
            Input.Feed(InputKind.PointerTo, knob);
            Input.Feed(InputKind.PointerDown);
            // Smaller y is up on the screen. The pointer isn't released, so the stick stays pulled
            // while the speed is measured. The check below makes sure that it is only partly
            // pulled, and he still has to walk as fast as with W.
            Input.Feed(InputKind.PointerTo, knob - new Vector2(0, 40));
            pilot.Waits(0.2f);
            Assert.InRange(Hub.mhud.joystickControl.Vertical, 0.2f, 0.8f);
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1, Key.S)]
    [InlineData(-1, 0, Key.A)]
    [InlineData(1, 0, Key.D)]
    [InlineData(0.7f, -0.7f, Key.S, Key.D)]
    public void He_runs_where_he_steers_and_ahead_only_without_a_direction(float right, float ahead, params Key[] held)
    {
        var pilot = Pilot.Starts("PracticeRoom").WalksTo(new Vector3(0, 0, 7));
        Player.cameraFollowExample.LookAlong(Vector3.UnitZ);
        // Without a key in the list he is held to running by LeftShift alone, which has to take
        // him straight ahead.
        foreach (var key in held)
            Hand.Hold(key);
        Hand.Hold(Key.LeftShift);
        pilot.Waits(0.4f);
        // The speed is the same in all directions, so running diagonally is no faster.
        Assert.Equal(6.5f, Legs.Velocity.Length(), 0.1f);
        var way = Vector3.Normalize(Legs.Velocity);
        // He looks along z, so x is his right and z is ahead. Rounding to one decimal turns the
        // 0.707 of a diagonal into the 0.7 of the row.
        Assert.Equal((right, ahead), (MathF.Round(way.X, 1), MathF.Round(way.Z, 1)));
    }

    [Fact]
    public void The_mouse_turns_the_view_as_far_on_a_weak_machine()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.2f);
        var turned = Turns();
        RenderSettingsManager.instance!.OptimizeGameplay();
        Assert.Equal(turned, Turns(), 0.1f);

        float Turns()
        {
            var before = Turn.PitchYaw(Camera.Main!.Object.Forward).Yaw;
            Input.Feed(InputKind.PointerBy, new Vector2(100, 0));
            pilot.Waits(0.2f);
            // The difference is brought into signed form, because a turn from 350 to 10 degrees
            // would otherwise count as -340 and not as 20.
            return Turn.Signed(Turn.PitchYaw(Camera.Main.Object.Forward).Yaw - before);
        }
    }

    [Fact]
    public void The_view_ends_at_75_degrees_down_and_45_up()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.2f);
        // A positive pitch looks down. The second pull is longer because it starts from the lower
        // end and has to cross the whole range.
        Assert.Equal(75, PitchAfter(3000), 0.5f);
        Assert.Equal(-45, PitchAfter(-5000), 0.5f);

        float PitchAfter(float pixels)
        {
            // The movement is fed in ten portions with a pause after each, as a hand would move
            // the mouse over several frames.
            for (var i = 0; i < 10; i++)
            {
                Input.Feed(InputKind.PointerBy, new Vector2(0, pixels / 10));
                pilot.Waits(0.05f);
            }
            return Turn.PitchYaw(Camera.Main!.Object.Forward).Pitch;
        }
    }

    [Fact]
    public void A_jump_on_the_spot_costs_little_and_a_fall_from_the_shelf_hurts()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        var highest = 0f;
        Hand.Press(Key.Space);
        for (var i = 0; i < 30; i++)
            highest = MathF.Max(highest, pilot.Waits(0.03f) is null ? 0 : Player.Position.Y);
        Assert.InRange(highest, 0.8f, 1.1f);
        Assert.Equal(99.7f, Energy.currentEnergyToRead, 0.01f);

        Player.Position = new(-6.5f, 2.41f, 10.3f);
        Player.cameraFollowExample.LookAlong(Vector3.UnitX);
        var before = Energy.currentEnergyToRead;
        // He walks off the edge and then gets a second to land. From 2.4 m the fall costs 10 to
        // 11, against 0.3 for the jump.
        pilot.Waits(0.3f).Holds(Key.W, 0.6f).Waits(1);
        Assert.Equal(0, Player.Position.Y, 0.05f);
        Assert.InRange(before - Energy.currentEnergyToRead, 10, 11);
    }

    // -- taking and using things

    [Fact]
    public void Things_fly_into_the_pockets_and_a_fifth_takes_the_place_of_the_one_in_hand()
    {
        var pilot = Pilot.Starts("PracticeRoom");
        // The wait lets a thing finish its flight into the pocket before the next is taken.
        foreach (var item in new[] { LIPSTICK, HAMMER, SALT, BOOK })
            pilot.Takes(item.ToString()).Waits(1.3f);
        Assert.Equal("LIPSTICK HAMMER SALT BOOK", Pocketed);
        // The book was taken last and is therefore in hand, so the egg replaces it and the other
        // three stay.
        pilot.Takes("EGG").Waits(1.3f);
        Assert.Equal("LIPSTICK HAMMER SALT EGG", Pocketed);
        pilot.Presses(Key.D2).Waits(0.2f);
        Assert.Equal("HAMMER", Held);
        // The thrown hammer leaves a gap; the things behind it don't move up.
        pilot.Presses(Key.Q).Waits(0.5f);
        Assert.Equal("LIPSTICK - SALT EGG", Pocketed);
    }

    [Fact]
    public void A_target_takes_what_it_wants_and_nothing_else()
    {
        var pilot = Pilot.Starts("PracticeRoom");
        pilot.Takes("SALT").Waits(1.3f).WalksTo("Bowl").LooksAt("Bowl").Waits(0.3f);
        // Salt is in his hand and the bowl is before him, yet no use is offered.
        Assert.False(CanUse);
        pilot.Takes("SUGAR_CUBE").Waits(1.3f).Uses("Bowl").Waits(1.5f);
        var bowl = pilot.Finds("Bowl").Get<LevelBasedItemPlacer>()!;
        Assert.True(bowl.HasItem(SUGAR_CUBE));
        Assert.Equal("SALT - - -", Pocketed);
        // The sugar has to lie in the bowl, at about the height of a table, and not on the floor.
        Assert.InRange(pilot.Finds("SUGAR_CUBE").Position.Y, 0.55f, 0.75f);
    }

    [Theory]
    [InlineData(false, PlayerState.ELECTRIC_SHOCK, "LevelCompleteFail")]
    [InlineData(true, PlayerState.NORMAL, "PracticeRoom")]
    public void Only_gloves_save_him_from_the_socket(bool hasGloves, PlayerState state, string scene)
    {
        var pilot = Pilot.Starts("PracticeRoom");
        if (hasGloves)
            pilot.Takes("GLOVES").Waits(1.3f);
        // The screwdriver is taken last and is the thing in hand, so the gloves protect him from
        // his pocket.
        pilot.Takes("SCREWDRIVER").Waits(1.3f).Uses("Socket").Waits(0.3f);
        Assert.Equal(state, Player.playerState);
        pilot.Waits(4);
        Assert.Equal(scene, Scenes.Active);
    }

    [Theory]
    [InlineData(PlayerState.BEES_BITTEN, "Bees", true)]
    [InlineData(PlayerState.PIRANAFISHBITTEN, "Piranhas", true)]
    [InlineData(PlayerState.ANTBITTEN, "Ants", true)]
    [InlineData(PlayerState.EXPLOSION, "", true)]
    [InlineData(PlayerState.ELECTRICBOMBEXPLODE, "", true)]
    [InlineData(PlayerState.LIZZARDBITTEN, "", true)]
    [InlineData(PlayerState.FALLEN, "", false)]
    public void What_bites_or_bursts_ends_the_level(PlayerState state, string swarm, bool isLost)
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.3f);
        Player.ChangePlayerState(state);
        // The result isn't needed: looking for the swarm by name is the check that it has
        // appeared.
        if (swarm != "")
            pilot.Finds(swarm);
        pilot.Waits(0.9f);
        // The level doesn't end at once; he is still in the room after 0.9 s. FALLEN is the row in
        // which he stays there for good.
        Assert.Equal("PracticeRoom", Scenes.Active);
        pilot.Waits(4);
        Assert.Equal(isLost ? "LevelCompleteFail" : "PracticeRoom", Scenes.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_trap_bites_only_some_time_after_it_was_set_down(bool isFromHisBag)
    {
        var pilot = Pilot.Starts("PracticeRoom");
        pilot.WalksTo(new Vector3(4.7f, 0, 11.2f));
        if (isFromHisBag)
        {
            // The room's own trap is removed first, so that the name BEAR_TRAP later finds the one
            // from his stock.
            pilot.LooksAt("BEAR_TRAP").Finds("BEAR_TRAP").Destroy();
            Stock.SaveItem(BEAR_TRAP, 1);
            Pockets.GetItemFromStock(BEAR_TRAP);
            pilot.Waits(0.2f);
        }
        else
            Grabs();
        pilot.Presses(Key.Q).Waits(0.5f);
        var trap = pilot.Finds("BEAR_TRAP").Get<TrapPlacement>()!;
        Assert.False(trap.CanDamage);
        // Picking the trap up and setting it down again starts the delay anew. It is harmless half
        // a second after the first time and in his hands, and ready 2.5 s after the second.
        Grabs();
        Assert.False(trap.CanDamage);
        pilot.Presses(Key.Q).Waits(2.5f);
        Assert.True(trap.CanDamage);

        // He can walk away over the trap that he has just laid, but when he comes back it is a trap like any other.
        var before = Energy.currentEnergyToRead;
        pilot.LooksAt("BEAR_TRAP").Holds(Key.W, 0.8f);
        Assert.InRange(before - Energy.currentEnergyToRead, 0, 1);
        pilot.Waits(0.2f).LooksAt("BEAR_TRAP").Holds(Key.W, 0.8f);
        // Still counted from before the first crossing, so the two walks together cost 30 to 31,
        // nearly all of it from the bite.
        Assert.InRange(before - Energy.currentEnergyToRead, 30, 31);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("She laid"));
        // A trap that has bitten is gone about two seconds later.
        pilot.Waits(2.2f);
        Assert.False(trap.Exists());

        // He takes the trap without walking up to it, because it may be ready to bite.
        void Grabs() => pilot.LooksAt("BEAR_TRAP").Waits(0.2f).Presses(Key.E).Waits(1.3f);
    }

    // -- energy and stock

    [Theory]
    [InlineData(1, 0, 59.5f, PlayerState.NORMAL)]
    [InlineData(0, 0, 29.5f, PlayerState.LOW_ENERGY)]
    public void Tired_he_drinks_what_he_has_or_grows_slow(int drinks, int left, float energy, PlayerState state)
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        PreferenceManager.IsEnergyTutorialPlayed = true;
        Stock.SaveItem(ENERGY_DRINK, drinks);
        // A short walk costs hardly anything.
        Energy.currentEnergy = 30.2f;
        // The walks take him from 30.2 to about 29.5. With a drink in stock he takes it unasked,
        // which adds 30 and leaves 59.5 and an empty stock; without one he becomes LOW_ENERGY.
        pilot.WalksTo(new Vector3(2, 0, 4)).WalksTo(new Vector3(6, 0, 6)).WalksTo(new Vector3(2, 0, 4)).Waits(0.5f);
        Assert.Equal(left, Stock.GetItemCount(ENERGY_DRINK));
        Assert.Equal(energy, Energy.currentEnergyToRead, 1f);
        Assert.Equal(state, Player.playerState);
    }

    [Fact]
    public void He_is_heard_running_only_while_he_gets_ahead()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        var button = World.Find<Sprint>()!.Get<AudioSource>()!;
        Player.cameraFollowExample.LookAlong(-Vector3.UnitX);
        Hand.Hold(Key.LeftShift);
        pilot.Waits(0.3f);
        Assert.True(button.Enabled);
        // LeftShift stays down. Three seconds would carry him nearly 20 m at 6.5 m/s, so by the
        // end he no longer gets ahead and the sound has to stop.
        pilot.Waits(3);
        Assert.False(button.Enabled);
    }

    [Theory]
    [InlineData("carries it", 2)]
    [InlineData("has put it away for another thing", 2)]
    [InlineData("has used it", 1)]
    [InlineData("has thrown it away", 2)]
    [InlineData("has thrown it and picked it up", 2)]
    public void A_player_who_leaves_the_game_in_a_level_keeps_what_he_had_bought_and_not_used(string how, int left)
    {
        // Leaving properly and being killed are tried with the same steps, since the stock must be
        // right in both cases.
        foreach (var isKilled in new[] { false, true })
        {
            var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
            Stock.SaveItem(SUGAR_CUBE, 2);
            Pockets.GetItemFromStock(SUGAR_CUBE);
            // The object is remembered because he may have to pick up this very one after throwing
            // it.
            var bought = Pockets.currentItem!.Object;
            pilot.Waits(0.2f);
            // The steps are chosen by words in the row's text, so rewording a row can change what
            // it does. "thrown" fits two rows, and the one with "picked" goes on to take the thing
            // back.
            if (how.Contains("another"))
                pilot.Takes("SALT").Waits(1.3f);
            if (how.Contains("used"))
                pilot.Uses("Bowl").Waits(0.5f);
            if (how.Contains("thrown"))
                pilot.Presses(Key.Q).Waits(2);
            if (how.Contains("picked"))
                pilot.Uses(bought).Waits(1.3f);
            pilot = isKilled ? pilot.IsKilled("PracticeRoom") : pilot.Restarts("PracticeRoom");
            pilot.Waits(0.5f);
            // Taking the sugar out leaves 1 in stock, so 2 means that it came back. isKilled
            // stands on both sides to show in the message which way of leaving failed.
            Assert.Equal((isKilled, left), (isKilled, Stock.GetItemCount(SUGAR_CUBE)));
        }
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void What_comes_from_the_stock_goes_back_once_unless_it_was_used(bool isUsed, int left)
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        Stock.SaveItem(SUGAR_CUBE, 2);
        Pockets.GetItemFromStock(SUGAR_CUBE);
        Assert.Equal(1, Stock.GetItemCount(SUGAR_CUBE));
        if (isUsed)
            pilot.Uses("Bowl").Waits(0.5f);
        // Called twice on purpose: the second call must not give the same sugar back again.
        Pockets.CheckForPersistentItemsOnLevelEnd();
        Pockets.CheckForPersistentItemsOnLevelEnd();
        Assert.Equal(left, Stock.GetItemCount(SUGAR_CUBE));
    }

    [Fact]
    public void What_he_buys_can_be_dropped_and_taken_again_though_the_levels_own_is_used_up()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        // The level's own lipstick is used up and hidden, leaving two of the same name. Dropping,
        // taking and choosing by that name has to find the bought one, and these steps are
        // themselves the check.
        var used = Hub.levelSpawner.currentLevelObject!.CheckForLevelBasedItem(LIPSTICK)!;
        used.DisableUsability();
        used.Object.Active = false;
        Stock.SaveItem(LIPSTICK, 1);
        Pockets.GetItemFromStock(LIPSTICK);
        pilot.Drops().Takes(LIPSTICK).Chooses(LIPSTICK);
    }

    [Fact]
    public void He_sets_the_ladder_to_the_shelf_and_climbs_up()
    {
        var pilot = Pilot.Starts("PracticeRoom").Takes("LADDER").Waits(1.3f);
        // Stands him before the shelf with his face to it, so that Q sets the ladder there and
        // holding W takes him up to the top at 2.4 m.
        Player.Position = new(-4.9f, 0.01f, 10.3f);
        Player.cameraFollowExample.LookAlong(-Vector3.UnitX);
        pilot.Waits(0.1f).Presses(Key.Q).Waits(2.3f);
        var energy = Energy.currentEnergyToRead;
        pilot.Holds(Key.W, 1.6f).Waits(0.5f);
        Assert.Equal(2.4f, Player.Position.Y, 0.05f);
        Assert.InRange(energy - Energy.currentEnergyToRead, 0, 2);
    }

    [Fact]
    public void A_ladder_taken_while_he_touches_it_leaves_nothing_to_climb()
    {
        var pilot = Pilot.Starts("PracticeRoom").Takes("LADDER").Waits(1.3f).Presses(Key.Q).Waits(2.3f);
        Hand.Hold(Key.W);
        // The ladder must be taken at the moment when he is touching it, so this waits for the
        // contact and calls the ladder directly instead of walking up to it.
        pilot.WaitsUntil(() => Legs.ladder != null, within: 2);
        Hand.LetGo(Key.W);
        Legs.ladder!.Get<Ladder>()!.OnInteraction();
        pilot.Waits(1.3f).Holds(Key.W, 0.5f);
        // Besides being in his hand, the ladder must be forgotten as something to climb; otherwise
        // W would lift him off the floor.
        Assert.Equal(("LADDER", null), (Held, Legs.ladder));
        Assert.InRange(Player.Position.Y, -0.05f, 0.1f);
    }

    [Fact]
    public void A_player_who_sets_up_a_prank_while_crouching_stays_down()
    {
        var pilot = ColdDays.FetchesSnakeAndCover(Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening().IsOverlooked());
        // The cover completes the pair while he is down. Both the state and the posture are
        // checked, because a prank that reset one of them would leave the two at odds.
        pilot.Uses(ItemName.FROZEN_SNAKE, on: "Her sofa").Presses(Key.C).Uses(ItemName.SOFA_COVER, on: "Her sofa").Waits(1);
        Assert.Equal((PlayerState.CROUCH, true), (Player.playerState, Legs.isCrouch));
    }

    [Fact]
    public void Worn_out_while_he_crouches_he_stays_down_until_he_gets_up()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        var arms = Player.itemsHolder.arms[0]!;
        pilot.Presses(Key.C).Waits(0.3f);
        // With empty hands his arms are on the hidden layer while he crouches.
        Assert.Equal(Layers.Number(Constant.LAYER.PLAYERNOTVISIBLELAYER), arms.Layer);
        Energy.currentEnergy = 20;
        pilot.Waits(0.3f);
        // Being tired doesn't replace CROUCH. It shows when he gets up, and then his arms are
        // visible again.
        Assert.Equal((PlayerState.CROUCH, true), (Player.playerState, Legs.isCrouch));
        pilot.Presses(Key.C).Waits(0.3f);
        Assert.Equal((PlayerState.LOW_ENERGY, Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER)), (Player.playerState, arms.Layer));
    }

    [Fact]
    public void Crouching_and_jumping_work_however_often_their_keys_were_pressed()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        var jumps = 0;
        // Counts real jumps through the event. After round i there must be exactly i, so a press
        // that was lost and one that counted twice both fail.
        Legs.onPlayerJump += () => jumps++;
        for (var i = 1; i <= 5; i++)
        {
            pilot.Presses(Key.C).Waits(1);
            Assert.True(Legs.isCrouch, $"He stays up at the {i}. time");
            pilot.Presses(Key.C).Waits(1);
            Assert.False(Legs.isCrouch, $"He stays down after the {i}. time");
            pilot.Presses(Key.Space).Waits(1);
            Assert.Equal(i, jumps);
        }
    }

    [Fact]
    public void What_he_holds_while_he_crouches_is_in_his_hands_and_not_in_the_air()
    {
        var pilot = Pilot.Starts("PracticeRoom").Takes("SALT").Waits(1.3f).Presses(Key.C).Waits(0.3f);
        var arms = Player.itemsHolder.arms[0]!;
        // A thing in his hand brings the arms back into view even while he crouches, and throwing
        // it away hides them again.
        Assert.Equal(Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER), arms.Layer);
        pilot.Presses(Key.Q).Waits(1);
        Assert.Equal(("nothing", Layers.Number(Constant.LAYER.PLAYERNOTVISIBLELAYER)), (Held, arms.Layer));
    }

    [Fact]
    public void After_crouching_he_is_as_tall_as_before()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(1);
        var body = Player.Get<Walker>()!;
        pilot.Presses(Key.C).Waits(1);
        Assert.Equal(Legs.crouchedCharacterProperties.colliderHeight, body.Height);
        pilot.Presses(Key.C).Waits(1);
        Assert.Equal(Legs.normalCharacterProperties.colliderHeight, body.Height);
    }

    [Fact]
    public void Choosing_another_pocket_neither_cancels_a_throw_nor_slips_in_what_is_refused()
    {
        var pilot = Pilot.Starts("PracticeRoom");
        foreach (var item in new[] { SALT, SUGAR_CUBE, HAMMER })
            pilot.Takes(item.ToString()).Waits(1.3f);
        Player.itemsHolder.ThrowCurrentItem();
        // The second pocket is chosen while the hammer is still being thrown. The hammer has to
        // leave its pocket all the same.
        pilot.Presses(Key.D2).Waits(0.5f);
        Assert.Equal(("SUGAR_CUBE", "SALT SUGAR_CUBE - -"), (Held, Pocketed));

        pilot.WalksTo("Bowl").LooksAt("Bowl").WaitsUntil(() => CanUse);
        // The button is still set up for the sugar when he switches to the salt and presses it. But the bowl takes no salt.
        Pockets.SelectItem(0);
        Hub.mhud.Applyitem();
        pilot.Waits(1);
        Assert.False(pilot.Finds("Bowl").Get<ItemPlacer>()!.HasItem(SALT));
        Assert.Equal("SALT SUGAR_CUBE - -", Pocketed);
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    [InlineData(1e30f)]
    [InlineData(0)]
    public void A_mouse_speed_that_makes_no_sense_gives_way_to_the_usual_one(float speed)
    {
        var pilot = Pilot.Starts("PracticeRoom");
        // 1e30 is a finite number but no usable speed, so a check for NaN and infinity alone
        // wouldn't catch it. The restart makes the game read the value again, and exactly one line
        // in the log has to mention it.
        PreferenceManager.SetTouchSensitivityValue(speed);
        pilot.Restarts("PracticeRoom").Takes("LADDER");
        Assert.Single(Log.Lines, l => l.Contains("Touch_Sensitivity"));
    }

    // -- hiding and running

    [Fact]
    public void He_hides_peeps_out_and_can_use_things_afterwards()
    {
        var pilot = Pilot.Starts("PracticeRoom").KnowsTheHelps().TakesCoverIn(World.Find<HidingSpot>()!).Waits(0.2f);
        Assert.True(HideSystem.instance!.isHidden);
        Assert.Equal("Peephole", Camera.Main!.Name);
        Input.Feed(InputKind.PointerBy, new Vector2(9000, 0));
        pilot.Waits(0.2f);
        // However far the mouse goes, the view through the peephole stops at 225, which is 45
        // degrees past the 180 he faces when he comes out.
        Assert.Equal(225, Camera.Main.Object.Angles.Y, 0.1f);

        pilot.Presses("Come out").Waits(0.2f);
        // Positive keeps the angle from showing as about -180, which is the same direction.
        Assert.Equal(180, Turn.Positive(Turn.PitchYaw(Camera.Main!.Object.Forward).Yaw), 0.5f);
        pilot.Takes("LADDER").Waits(1.3f);
        Assert.Equal("LADDER", Held);
    }

    [Fact]
    public void A_run_point_leads_him_to_itself_wherever_he_looked()
    {
        var pilot = Pilot.Starts("PracticeRoom").WalksTo(new Vector3(2, 0, 9));
        Player.cameraFollowExample.LookAlong(Vector3.UnitX);
        // The point is inactive at first and has to be searched for as such. Switching it on
        // starts the run, and it switches itself off when the run is over.
        var goal = World.FindAll<PlayerRunPoint>(activeOnly: false)[0];
        goal.Object.Active = true;
        pilot.WaitsUntil(() => !goal.Object.Active, 5).Waits(0.2f);
        // After the run he must be in control again, with the automatic run ended and input
        // allowed.
        Assert.False(Legs.isAutonomousRun);
        Assert.True(Hub.IsInputAllowed);
    }
}
