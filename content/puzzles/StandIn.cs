using Content.HouseParts;

namespace Content.Puzzles;

/// <summary>A stop in an end film: she walks there and does something, all filmed by one camera.</summary>
/// <param name="Faces">The direction in which she looks when she is there.</param>
/// <param name="Stays">Seconds until she moves on, or, at the last stop, until the level is won.</param>
/// <param name="SeenFrom">The position of the camera, which turns to follow her.</param>
sealed record Stop(Vector3 At, float Faces, Enemy_States Does, float Stays, Vector3 SeenFrom)
{
    public Enemy_States Walks { get; init; } = Enemy_States.Walk;
    public float Pace { get; init; } = 1.6f;
    public float FieldOfView { get; init; } = 55;

    /// <summary>The name of a line that she says on arrival.</summary>
    public string? Says { get; init; }

    /// <summary>Things that appear when she arrives at this stop.</summary>
    public SceneObject[] Shows { get; init; } = [];
}

/// <summary>
/// An end film that begins with a fade and is played by a second teacher. It starts when it is switched on,
/// and the level is won when she has been to her last stop.
/// </summary>
sealed class StandIn
{
    readonly SceneObject group = new("End film") { Active = false },
        she,
        start;
    readonly Image curtain;
    SceneObject? lastCamera;
    Vector3 lastPlace;

    static Vector3 Chest => new(0, 1.45f, 0);

    /// <summary>Her figure, for dressing her or hanging things on her bones.</summary>
    public SceneObject Body { get; }

    public static implicit operator SceneObject(StandIn film) => film.group;

    /// <summary>An ending in which she walks from stop to stop.</summary>
    public static StandIn Walks(Vector3 from, params Stop[] stops)
    {
        var film = new StandIn(from, stops[0]);
        film.she.Add<CinematicWaypointMovement>();
        var chain = stops.Select((stop, i) => film.Point<ChainedWayPoint>(stop, isLast: i == stops.Length - 1)).ToList();
        foreach (var (stop, next) in chain.Zip(chain.Skip(1)))
            stop.nextPointToMove = next;
        film.Direct(new RuinHairEndCinematic { chainedPointsList = [chain[0]] });
        return film;
    }

    /// <summary>She walks to one place, then to the side of the tub, and the next moment she is in it.</summary>
    /// <param name="inTub">Where her feet would be if she were standing in the tub. She faces the same way as at the second stop.</param>
    /// <param name="speed">Above 1, the film runs faster.</param>
    public static StandIn Bathes(Vector3 from, Stop first, Stop beside, Vector3 inTub, float speed = 1)
    {
        var film = new StandIn(from, first);
        RedirectToMe[] points = [film.Point<RedirectToMe>(first, isLast: false), film.Point<RedirectToMe>(beside, isLast: true)];

        // These points only describe the stops. If they were enabled, they would call the real teacher.
        foreach (var point in points)
            point.Enabled = false;

        // `ItchingPowderEndCinematic` switches nothing when she sets out for the second stop.
        // That stop's camera is therefore switched on when she arrives.
        points[1].objectsToEnableOnNavEnd.AddRange(points[1].objectsToEnableOnNavStart);
        points[1].objectsToDisableOnNavEnd.AddRange(points[1].objectsToDisableOnNavStart);
        var steam = film.Body.Child("FaceFront")!.Part("Steam").Hidden();
        steam.Add(
            new Particles
            {
                Rate = 10,
                Life = 1.2f,
                Size = 0.05f,
                EndSize = 0.3f,
                Color = Color.White with { A = 0.5f },
            }
        );
        var mover = film.she.Add(
            new BathingWayPointMovement
            {
                NextTask = points[1],
                TeacherPositionInTub = film.group.Part("In the tub", inTub, beside.Faces),
                steamFromMouth = steam,
                endCinematic = film.Direct(
                    new ItchingPowderEndCinematic
                    {
                        chainedPointsList = [.. points],
                        ShouldIncreaseTimeScale = speed != 1,
                        TimeScaleValue = speed,
                    }
                ),
            }
        );
        var dive = film.group.Part("Dive").Hidden();
        dive.Add(
            new EnableDisableInvoke
            {
                onEnable = new(Call.To(mover, m => m.SetTeacherTransformInBathTub()), Call.To(mover, m => m.EnableSteamFromMouth())),
            }
        );
        points[1].objectsToEnableOnNavEnd.Add(dive);
        points[1].timeForEnableObjectsOnNavEnd = [.. new float[points[1].objectsToEnableOnNavEnd.Count]];
        points[1].timeForDisableObjectsOnNavEnd = [0];
        return film;
    }

    StandIn(Vector3 from, Stop first)
    {
        start = group.Part("Start", from, Turn.PitchYaw(first.At - from).Yaw);
        she = group.Part("Stand-in", from);
        she.Active = false;
        she.Layer = Layers.Number(Constant.LAYER.TEACHER);
        she.Add(
            new CapsuleCollider
            {
                Center = new(0, 0.85f, 0),
                Radius = 0.1f,
                Height = 1.7f,
            }
        );
        she.Add(new Body { IsFixed = true });
        she.Add<Agent>();
        she.Part("Middle", Chest);
        lastPlace = from;
        she.Add(new Speech { Source = she.Part("Voice", new(0, 1.6f, 0)).Add<AudioSource>() });
        Body = Copy("People/Vorla").Under(she);

        // Her clips change her face and put things in her hands, so she needs the same set-up as the real teacher.
        Teacher.HerSelf.Relay(Body, she);

        var sheet = Sheets.Sheet("Fade", SheetLayer.Effects);
        sheet.Under(group);
        curtain = sheet.Cover("Dark", Tone.Night.WithAlpha(0)).Get<Image>()!;
        group.Add<ClearsTheScreen>();
    }

    T Direct<T>(T film)
        where T : FadedEndCinematic
    {
        film.endCinematicEnemy = she;
        film.positionOnRedirectStart = start;
        film.fadingImage = curtain;
        film.enableObjectsDuringFading = [she];
        return group.Add(film);
    }

    T Point<T>(Stop stop, bool isLast)
        where T : WayPoint, new()
    {
        var camera = group.Part("Camera", stop.SeenFrom).Hidden();
        // The camera only begins to follow her after its first frame, so it is turned to her here.
        camera.LookAt(lastPlace + Chest);
        lastPlace = stop.At;
        camera.Add(new Camera { Order = 3, FieldOfView = stop.FieldOfView });
        camera.Add(
            new MakeMySelfLookToObject
            {
                lookAtPlayer = false,
                myHead = camera,
                target = she.Child("Middle"),
            }
        );
        foreach (var thing in stop.Shows)
        {
            thing.Active = false;
            if (thing.Parent == null)
                thing.SetParent(group);
        }

        var place = group.Part(stop.Does.ToString(), stop.At, stop.Faces);
        place.Tag = Constant.TAG.WayPoint;
        place.Active = false;
        Parts.Volume(place, new(0, 0.8f, 0), new(0.2f, 1.6f, 0.2f));
        var point = place.Add(
            new T
            {
                animationOnStartNavigation = stop.Walks,
                navAgentSpeedToStartNavigation = stop.Pace,
                animationOnReachNavigationPoint = stop.Does,
                timeForDoingTask = stop.Stays,
                endDialogue = stop.Says == null ? null : Clip(stop.Says),
                shouldLevelComplete = isLast,
                waitToCompleteLevel = stop.Stays,
                objectsToEnableOnNavStart = [camera],
                timeForEnableObjectsOnNavStart = [0],
                objectsToDisableOnNavStart = [lastCamera],
                timeForDisableObjectsOnNavStart = [0],
                objectsToEnableOnNavEnd = [.. stop.Shows],
                timeForEnableObjectsOnNavEnd = [.. new float[stop.Shows.Length]],
            }
        );
        lastCamera = camera;
        return point;
    }
}
