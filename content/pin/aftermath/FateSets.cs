/*
 * Paints backdrops for indoor and outdoor scenes, plus a separate floor shadow, as pictures drawn
 * with Skia. Room and Outside build a layer order and hand it to Set, which turns pixels into
 * metres with y pointing up before running it. Order is what gives depth: wall or sky first, then
 * blurred furnishings or hills, then the floor or lawn, which covers whatever hangs below
 * FloorEnds, then light, and finally a blurred foreground. FarAway blurs a whole group at once,
 * Glow supplies the radial light, and Box and Dot pass through Solid for common shading and
 * shadows.
 */
using SkiaSharp;

namespace PullTheString;

/// <summary>The places in which the jokes after a lost pin puzzle are staged.
/// They are painted pale and soft, so that the people stand out.</summary>
static class FateSets
{
    /// <summary>The width of a set in metres.</summary>
    public const float Width = 4;

    /// <summary>
    /// Heights in metres above the origin, with y pointing up. The wall meets the floor at
    /// FloorEnds, so the floor takes up the 3.75 m from 0.55 down to -3.2, and the origin lies on
    /// the floor, a little in front of the wall.
    /// </summary>
    const float Top = 5.2f,
        Bottom = -3.2f,
        FloorEnds = 0.55f;

    /// <summary>
    /// Pixels per metre: a set is 4 * 140 = 560 pixels wide. Blur radii are given in metres, so
    /// they keep their proportion to the furniture if this changes.
    /// </summary>
    const int Sharpness = 140;

    /// <summary>The blur of things right in front of the camera, in metres.</summary>
    const float Close = 0.016f;

    /// <summary>
    /// Centre of a set in metres, (0, 1), because the origin is not halfway between Top and Bottom.
    /// </summary>
    public static readonly Vector2 Middle = new(0, (Top + Bottom) / 2);

    /// <summary>
    /// Evening reuses both painters of Parlour and differs only by its lamp, so a change to that
    /// furniture shows in both sets.
    /// </summary>
    public static readonly Picture Kitchen = Room("kitchen", "86BBE2", "D08A55", PaintKitchen, NearKitchen),
        Bathroom = Room("bathroom", "6CC7C4", "7FA3C6", PaintBathroom, NearBathroom),
        Parlour = Room("parlour", "A5C583", "A9694E", PaintParlour, NearParlour),
        Evening = Room("evening", "A5C583", "A9694E", PaintParlour, NearParlour, lamp: new(-0.8f, 2.9f)),
        School = Room("school", "8CCBC4", "B98A5E", PaintSchool, NearSchool),
        Gallery = Room("gallery", "AE92D8", "8E6AA8", PaintGallery, NearGallery),
        Garden = Outside("garden", "55AEEC", "BFE8F6", "7CC04E", "FFF0A0"),
        Sunset = Outside("sunset", "F0729A", "FFD08A", "A8A83E", "FFF0A0");

    /// <summary>The shadow where something touches the floor: dark right below it, and softer further out.</summary>
    public static readonly Picture FloorShadow = new(
        "fate floor shadow",
        256,
        64,
        static canvas =>
        {
            // Plain pixels with y pointing down, as this picture does not go through Set. The wide
            // oval sits 14 pixels right of the contact shadow, in keeping with Solid, which also
            // casts to the right. It ends at x 142 + 96 = 238 of 256, which leaves room for the
            // blur to fade out before the edge.
            using var shade = Brush.Soft(Tone.Night.WithAlpha(0.42f), 10);
            canvas.DrawOval(142, 28, 96, 14, shade);
            using var contact = Brush.Soft(Tone.Night.WithAlpha(0.5f), 4);
            canvas.DrawOval(128, 30, 62, 6, contact);
        }
    );

    /// <summary>A picture that is painted in metres, with the centre of the floor at the origin.</summary>
    static Picture Set(string name, Action<SKCanvas> paint) =>
        new(
            "fate set " + name,
            (int)(Width * Sharpness),
            (int)((Top - Bottom) * Sharpness),
            canvas =>
            {
                // Moves the origin 2 m in and 5.2 m down, then flips y: (-2, 5.2) lands on pixel
                // (0, 0) and (0, 0) on (280, 728). The flip would also mirror text or bitmaps
                // drawn by a painter.
                canvas.Translate(Width / 2 * Sharpness, Top * Sharpness);
                canvas.Scale(Sharpness, -Sharpness);
                paint(canvas);
                // Darkens the rim, on top of everything else. Nothing changes within 0.45 * 3.6 =
                // 1.62 m of the centre, and the corners, more than 3.6 m away, get the full tint.
                Glow(canvas, 0, 1.9f, 3.6f, Color.Clear, Tone.Plum.Lip.WithAlpha(0.42f), from: 0.45f);
            }
        );

    /// <param name="near">Paints what is so close to the camera that it is only a blur at the bottom of the picture.</param>
    /// <param name="lamp">The only light in the evening; null by day.</param>
    static Picture Room(string name, Color wall, Color floor, Action<SKCanvas> furnish, Action<SKCanvas> near, Vector2? lamp = null) =>
        Set(
            name,
            canvas =>
            {
                // The height passed is Top, not Top - FloorEnds, so the wall runs up to 5.75 and
                // the picture edge cuts it off.
                using (var paper = Brush.Fall(Top, FloorEnds, wall.Towards(Tone.Plum.Lip, 0.16f), wall))
                    canvas.DrawRect(-2, FloorEnds, 4, Top, paper);
                FarAway(canvas, 0.011f, furnish);
                // Comes after the furniture so that the floor hides the shadows and blur that
                // spill below FloorEnds. The shapes reach 0.2 m past the sides, because the blur
                // would otherwise mix in emptiness and fade them at the picture edge.
                FarAway(
                    canvas,
                    0.008f,
                    far =>
                    {
                        Box(far, -2.2f, FloorEnds, 4.4f, 0.2f, wall.Towards(Color.White, 0.55f));
                        Box(far, -2.2f, FloorEnds + 0.18f, 4.4f, 0.03f, wall.Towards(Tone.Plum.Lip, 0.25f));
                        using var boards = Brush.Fall(
                            FloorEnds,
                            Bottom,
                            floor.Towards(wall, 0.3f),
                            floor.Towards(Tone.Plum.Lip, 0.35f),
                            0.5f
                        );
                        far.DrawRect(-2.2f, Bottom - 0.2f, 4.4f, FloorEnds - Bottom + 0.2f, boards);
                        // Each gap spreads from 0.26 m at the wall to 0.95 m at the bottom: number
                        // 2 runs from x 0.52 to 1.9. Extended upwards, the lines would all meet at
                        // x 0, y 1.96. Keep the ratio of the two factors, or this vanishing point
                        // moves.
                        using var gap = Brush.Line(floor.Towards(Tone.Plum.Lip, 0.5f).WithAlpha(0.35f), 0.02f);
                        // The boards run towards the wall.
                        for (var board = -9; board <= 9; board++)
                            far.DrawLine(board * 0.26f, FloorEnds, board * 0.95f, Bottom, gap);
                        // A soft dark strip just below the wall seats the skirting board on the
                        // floor. It must follow the boards, which would cover it.
                        using var corner = Brush.Soft(Tone.Night.WithAlpha(0.4f), 0.05f);
                        far.DrawRect(-2.2f, FloorEnds - 0.05f, 4.4f, 0.05f, corner);
                    }
                );
                // Squashing y turns the round glow into a pool of light lying on the floor: 1.9 m
                // to each side, but only 0.57 m up and down, centred at y -0.06. Restore keeps the
                // squash away from later layers.
                canvas.Save();
                canvas.Scale(1, 0.3f);
                Glow(canvas, 0, -0.2f, 1.9f, ((Color)"FFE9C0").WithAlpha(0.55f), ((Color)"FFE9C0").WithAlpha(0));
                canvas.Restore();
                if (lamp == null)
                    Daylight(canvas);
                FarAway(canvas, Close, near);
                // Multiplying darkens all that is painted so far, the foreground included, so this
                // has to come last. Within 0.12 * 3.2 = 0.38 m of the lamp the picture is only
                // warmed; from 3.2 m outwards it takes the full violet.
                if (lamp is { } light)
                    Glow(canvas, light.X, light.Y, 3.2f, "FFF2C0", "7C74C8", from: 0.12f, SKBlendMode.Multiply);
            }
        );

    /// <summary>
    /// Open-air counterpart of Room, with the lawn in place of the floor. The sets differ only in
    /// the four colours, from which clouds, hills, fence and grass are mixed.
    /// </summary>
    static Picture Outside(string name, Color sky, Color horizon, Color grass, Color light) =>
        Set(
            name,
            canvas =>
            {
                using (var air = Brush.Fall(Top, FloorEnds, sky, horizon))
                    canvas.DrawRect(-2, FloorEnds, 4, Top, air);
                // The sun is a wide halo with a small disc on top, which stays solid up to 0.6 *
                // 0.5 = 0.3 m before it fades. Both end in a transparent colour, since Glow fills
                // the whole canvas.
                Glow(canvas, 1.2f, 3.7f, 2.4f, light.WithAlpha(0.75f), light.WithAlpha(0));
                Glow(canvas, 1.2f, 3.7f, 0.5f, light.Towards(Color.White, 0.6f), light.WithAlpha(0), from: 0.6f);
                FarAway(
                    canvas,
                    0.018f,
                    far =>
                    {
                        // A cloud is three overlapping ovals, the middle one 0.09 m higher. Their
                        // alpha of 0.85 makes Solid leave out the shadow.
                        foreach (var (x, y) in ((float, float)[])[(-1.2f, 3.5f), (0.2f, 4.3f), (-1.75f, 2.5f), (1.7f, 2.7f)])
                            for (var puff = -1; puff <= 1; puff++)
                                Dot(
                                    far,
                                    x + puff * 0.24f,
                                    y + (puff == 0 ? 0.09f : 0),
                                    0.26f,
                                    0.16f,
                                    horizon.Towards(Color.White, 0.6f).WithAlpha(0.85f)
                                );
                        // Painted from far to near: the more of the horizon colour is mixed in,
                        // the more distant a hill looks.
                        Hill(far, -1.3f, 1.8f, 1.5f, grass.Towards(horizon, 0.55f));
                        Hill(far, 1.3f, 1.7f, 1.15f, grass.Towards(horizon, 0.35f));
                        foreach (var (x, size) in ((float, float)[])[(-1.75f, 0.5f), (-1.2f, 0.34f), (1.7f, 0.45f)])
                            Hill(far, x, size, size * 2.6f, grass.Towards(Tone.Night, 0.2f).Towards(horizon, 0.2f));
                    }
                );
                FarAway(
                    canvas,
                    0.009f,
                    far =>
                    {
                        // The fence stands on FloorEnds and comes before the lawn, which then
                        // covers the shadows at its foot. Each picket ends in an oval centred on
                        // its upper edge, which rounds the tip.
                        var fence = horizon.Towards(Color.White, 0.6f);
                        Box(far, -2, 0.95f, 4, 0.09f, fence.Towards(grass, 0.2f));
                        for (var x = -1.9f; x < 2; x += 0.36f)
                        {
                            Box(far, x - 0.08f, FloorEnds, 0.16f, 0.66f, fence);
                            Dot(far, x, FloorEnds + 0.66f, 0.08f, 0.1f, fence);
                        }
                        using var lawn = Brush.Fall(FloorEnds, Bottom, grass.Towards(light, 0.3f), grass.Towards(Tone.Night, 0.35f), 0.45f);
                        far.DrawRect(-2.2f, Bottom - 0.2f, 4.4f, FloorEnds - Bottom + 0.2f, lawn);
                        using var hedge = Brush.Soft(Tone.Night.WithAlpha(0.35f), 0.05f);
                        far.DrawRect(-2.2f, FloorEnds - 0.05f, 4.4f, 0.06f, hedge);
                    }
                );
                using var blade = Brush.Line(grass.Towards(light, 0.25f).WithAlpha(0.7f), 0.022f);
                // Scatters tufts without a random generator, so the picture is the same each time.
                // Since 17 and 40 share no factor, the first 40 tufts land in 40 different
                // columns: x runs -2, -0.3, 1.4, -0.9 and so on, while y sinks by 0.05 each time.
                for (var i = 0; i < 44; i++)
                {
                    float x = i * 17 % 40 * 0.1f - 2,
                        y = FloorEnds - 0.2f - i * 0.05f;
                    canvas.DrawLine(x, y, x - 0.04f, y + 0.09f, blade);
                    canvas.DrawLine(x, y, x + 0.05f, y + 0.08f, blade);
                }
                FarAway(canvas, Close, near => NearGarden(near, grass, light));
            }
        );

    /// <summary>Daylight that falls through an unseen window, across the wall and the floor.</summary>
    static void Daylight(SKCanvas canvas)
    {
        // Soft light tints what is already there instead of covering it, so wall and furniture
        // must be painted first and their pattern stays visible.
        using var sun = Brush.Soft(((Color)"FFF2C8").WithAlpha(0.4f), 0.03f);
        sun.BlendMode = SKBlendMode.SoftLight;
        foreach (var pane in (float[])[-0.75f, 0.05f])
        {
            Slanted(canvas, sun, pane, 3.9f, 2.75f);
            Slanted(canvas, sun, pane, 2.65f, 1.5f);
        }
    }

    /// <summary>
    /// One pane of light as a slanted quadrilateral. High moves the left edge 0.35 m to the right
    /// per metre down, measured from 3.9 for both rows, so a lower pane continues the line of the
    /// upper one: for x -0.75, the edge is at -0.35 at height 2.75 and at -0.31 at 2.65.
    /// </summary>
    static void Slanted(SKCanvas canvas, SKPaint light, float x, float top, float bottom)
    {
        using var pane = new SKPath();
        float High(float y) => x + 0.35f * (3.9f - y);
        pane.AddPoly([
            new(High(top), top),
            new(High(top) + 0.7f, top - 0.25f),
            new(High(bottom) + 0.7f, bottom - 0.25f),
            new(High(bottom), bottom),
        ]);
        canvas.DrawPath(pane, light);
    }

    /// <summary>Paints something out of focus, like the background of a photograph.</summary>
    static void FarAway(SKCanvas canvas, float blur, Action<SKCanvas> paint)
    {
        // The filter works when Restore closes the layer, so the group is blurred as one image and
        // not shape by shape. Its radius is scaled with the canvas: 0.011 m becomes about 1.5
        // pixels. The callback must balance its own Save calls, or Restore would close the wrong
        // layer.
        using var lens = SKImageFilter.CreateBlur(blur, blur);
        using var soft = new SKPaint { ImageFilter = lens };
        canvas.SaveLayer(soft);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>Fades from one colour in the centre to another at the edge.</summary>
    static void Glow(
        SKCanvas canvas,
        float x,
        float y,
        float radius,
        Color middle,
        Color around,
        float from = 0,
        SKBlendMode blend = SKBlendMode.SrcOver
    )
    {
        // The middle colour holds up to from * radius and then fades until the radius. Clamping
        // continues the outer colour beyond it, and DrawPaint covers the whole canvas, so pass a
        // transparent outer colour unless the surroundings are to be tinted as well.
        using var shader = SKShader.CreateRadialGradient(
            new(x, y),
            radius,
            [middle.ToSkia(), around.ToSkia()],
            [from, 1],
            SKShaderTileMode.Clamp
        );
        using var light = new SKPaint { Shader = shader, BlendMode = blend };
        canvas.DrawPaint(light);
    }

    /// <summary>
    /// Draws a full oval centred on FloorEnds; only its upper half remains once the lawn is painted
    /// over it.
    /// </summary>
    static void Hill(SKCanvas canvas, float x, float across, float up, Color color)
    {
        using var slope = Brush.Fall(FloorEnds + up, FloorEnds, color.Towards(Color.White, 0.18f), color.Towards(Tone.Night, 0.12f));
        canvas.DrawOval(x, FloorEnds, across, up, slope);
    }

    static void PaintKitchen(SKCanvas canvas)
    {
        Tiles(canvas, 1.9f, "CFE6EE", "8FBBD2");
        Box(canvas, -2, 1.9f, 4, 0.09f, "E9826A");
        // Doors are 0.76 m wide at a pitch of 0.78, which leaves a 2 cm gap. The sixth starts at
        // 1.98 and is cut off by the picture edge.
        for (var door = -1.92f; door < 2; door += 0.78f)
        {
            Box(canvas, door, FloorEnds, 0.76f, 0.8f, "5FA79A");
            Box(canvas, door + 0.09f, FloorEnds + 0.14f, 0.58f, 0.54f, "79BCAE");
            Dot(canvas, door + 0.6f, FloorEnds + 0.6f, 0.035f, 0.035f, "F2D48A");
        }
        Box(canvas, -2, FloorEnds + 0.8f, 4, 0.1f, "F5E6CC");
        Lamp(canvas, 0.1f, 4.05f, "F2A03A");
        Box(canvas, -1.85f, 3.72f, 3.7f, 0.1f, "A9622F");
        Color[] jars = ["E9705A", "FFD25E", "4FA98E", "F5EBD6"];
        // Places 3 and 4, at x -0.24 and 0.22, stay empty because the lamp hangs there. The lid
        // repeats the height term of the jar, so change both together: jar 5 is 0.48 high and its
        // lid starts at 3.82 + 0.48 = 4.3.
        for (var i = 0; i < 8; i++)
        {
            var x = -1.62f + i * 0.46f;
            if (i is 3 or 4)
                continue;
            Box(canvas, x - 0.15f, 3.82f, 0.3f, 0.32f + i % 3 * 0.08f, jars[i % 4]);
            Box(canvas, x - 0.17f, 4.14f + i % 3 * 0.08f, 0.34f, 0.07f, "8A4F2A");
        }
        // Copper pans hang on both sides, where nobody's head hides them.
        foreach (var (x, size) in ((float, float)[])[(-1.42f, 0.23f), (1.45f, 0.26f)])
        {
            Box(canvas, x - 0.035f, 3.1f, 0.07f, 0.62f, "7A4326");
            Dot(canvas, x, 2.98f, size, size, "D0703A");
            Dot(canvas, x - 0.03f, 3.02f, size * 0.68f, size * 0.68f, "EE9A5C");
        }
    }

    static void PaintBathroom(SKCanvas canvas)
    {
        Tiles(canvas, 2.9f, "A9E2DC", "74BFC0");
        // Colours every second tile of the top row. Position and size follow the grid of Tiles:
        // the row starts at 2.9 - 0.33 = 2.57 and the columns at -1.98.
        for (var x = -1.98f; x < 2; x += 0.66f)
            Box(canvas, x, 2.57f, 0.33f, 0.33f, "4FA5B8");
        Box(canvas, -2, 2.9f, 4, 0.1f, "F6FBF6");
        Dot(canvas, -1.05f, 3.75f, 0.5f, 0.5f, "F6FBF6");
        Dot(canvas, -1.05f, 3.75f, 0.4f, 0.4f, "FFE9A6");
        Dot(canvas, -1.2f, 3.6f, 0.18f, 0.14f, "9CCB6A");
        // The window bars are 0.84 m long against a pane of 0.8, so their ends overlap the frame.
        // They come after the view, which would hide them.
        Box(canvas, -1.47f, 3.73f, 0.84f, 0.05f, "F6FBF6");
        Box(canvas, -1.075f, 3.33f, 0.05f, 0.84f, "F6FBF6");
        Box(canvas, 0.75f, 4.1f, 0.95f, 0.06f, "D9A45E");
        // Both towels end at 4.13, within the rail that spans 4.1 to 4.16, so they seem to hang
        // over it.
        Box(canvas, 0.88f, 3.45f, 0.38f, 0.68f, "F2728E");
        Box(canvas, 0.88f, 3.55f, 0.38f, 0.08f, "FFE2E6");
        Box(canvas, 1.3f, 3.6f, 0.32f, 0.53f, "FFD25E");
    }

    static void PaintParlour(SKCanvas canvas)
    {
        // Wallpaper stripes run the full height; the panelling painted next hides their lower
        // ends.
        for (var x = -2f; x < 2; x += 0.5f)
            Box(canvas, x, FloorEnds, 0.25f, Top, "B7D294");
        Box(canvas, -2, FloorEnds, 4, 0.95f, "8E5A3C");
        for (var x = -1.9f; x < 2; x += 0.62f)
            Box(canvas, x, FloorEnds + 0.26f, 0.5f, 0.52f, "A36B47");
        Box(canvas, -2, 1.5f, 4, 0.09f, "C98A5A");
        Lamp(canvas, 0.05f, 4.05f, "E9705A");
        // A window onto the evening sun.
        Box(canvas, -1.75f, 2.5f, 0.9f, 1.6f, "FFF3DC");
        Box(canvas, -1.67f, 2.58f, 0.74f, 1.44f, "FFD98A");
        Dot(canvas, -1.2f, 2.95f, 0.2f, 0.2f, "FFF6D0");
        Box(canvas, -1.33f, 2.58f, 0.06f, 1.44f, "FFF3DC");
        Box(canvas, -1.67f, 3.3f, 0.74f, 0.06f, "FFF3DC");
        Box(canvas, -1.95f, 2.3f, 0.36f, 2.05f, "C24E5E");
        Box(canvas, -0.95f, 2.3f, 0.2f, 2.05f, "C24E5E");
        Box(canvas, -2, 4.3f, 1.4f, 0.12f, "8E5A3C");
        // Books, and a vase of flowers.
        Box(canvas, 0.75f, 3.72f, 1.1f, 0.09f, "8E5A3C");
        Color[] books = ["D9564E", "3F86B8", "F2B83E", "7A5AA0", "D9564E"];
        // The height term gives 0, 2, 1, 0, 2 steps of 0.06, so the books stand between 0.42 and
        // 0.54 m tall. The loop count has to match the number of colours.
        for (var i = 0; i < 5; i++)
            Box(canvas, 0.85f + i * 0.11f, 3.81f, 0.1f, 0.42f + i * 2 % 3 * 0.06f, books[i]);
        Box(canvas, 1.48f, 3.81f, 0.18f, 0.22f, "F6FBF6");
        foreach (var (x, y) in ((float, float)[])[(1.45f, 4.15f), (1.57f, 4.27f), (1.7f, 4.13f)])
            Dot(canvas, x, y, 0.09f, 0.09f, "F2728E");
    }

    /// <summary>A lit lamp that hangs from the ceiling.</summary>
    static void Lamp(SKCanvas canvas, float x, float y, Color shade)
    {
        // Painted from back to front: the shade hides the lower end of the cord and the upper part
        // of the bulb, which shows 0.13 m below the rim. The cord is longer than needed and leaves
        // the picture at the top.
        Glow(canvas, x, y - 0.1f, 1.5f, ((Color)"FFF0B8").WithAlpha(0.75f), ((Color)"FFF0B8").WithAlpha(0));
        Box(canvas, x - 0.02f, y, 0.04f, Top, "5A3A3A");
        Dot(canvas, x, y - 0.02f, 0.17f, 0.11f, "FFFBE6");
        using var hood = new SKPath();
        hood.AddPoly([new(x - 0.42f, y), new(x + 0.42f, y), new(x + 0.17f, y + 0.36f), new(x - 0.17f, y + 0.36f)]);
        using var paint = Brush.Fill(shade);
        canvas.DrawPath(hood, paint);
    }

    static void PaintSchool(SKCanvas canvas)
    {
        Box(canvas, -2, FloorEnds, 4, 0.9f, "D9965E");
        Box(canvas, -2, 1.42f, 4, 0.07f, "8A6A44");
        Box(canvas, -1.55f, 1.75f, 3.1f, 2.1f, "A5683C");
        Box(canvas, -1.45f, 1.85f, 2.9f, 1.9f, "3F5687");
        using var chalk = Brush.Line(Tone.Chalk.WithAlpha(0.55f), 0.035f);
        // Lines of writing with uneven ends: the remainders 0, 2, 4, 1 make them stop at x 0.9,
        // 0.5, 0.1 and 0.7.
        for (var line = 0; line < 4; line++)
            canvas.DrawLine(-1.2f, 3.5f - line * 0.3f, 0.9f - line * 37 % 5 * 0.2f, 3.5f - line * 0.3f, chalk);
        Color[] flags = ["F2506E", "FFD23E", "5FA8E8", "F5803E"];
        for (var flag = 0; flag < 9; flag++)
        {
            // The pennants follow a parabola, as if on a sagging string: the middle one hangs at
            // 4.12, the outer ones, at x -1.84 and 1.84, at about 4.36.
            float x = flag * 0.46f - 1.84f,
                y = 4.12f + 0.07f * x * x;
            using var pennant = new SKPath();
            pennant.AddPoly([new(x - 0.17f, y), new(x + 0.17f, y), new(x, y - 0.3f)]);
            using var cloth = Brush.Fill(flags[flag % 4]);
            canvas.DrawPath(pennant, cloth);
        }
    }

    static void PaintGallery(SKCanvas canvas)
    {
        using (var spot = new SKPath())
        {
            spot.AddPoly([new(-0.3f, Top), new(0.3f, Top), new(1.6f, FloorEnds), new(-1.6f, FloorEnds)]);
            using var beam = Brush.Soft(((Color)"FFF6D0").WithAlpha(0.5f), 0.08f);
            canvas.DrawPath(spot, beam);
        }
        // The curtains hang in round folds at the sides, and in swags above the stage.
        foreach (var side in BothSides)
            for (var fold = 0; fold < 5; fold++)
                Fold(canvas, side * (1.28f + fold * 0.17f), FloorEnds + 0.02f * (fold % 2), 0.1f);
        // The plies go from the largest oval, 0.71 m up and down, to the smallest, 0.2, so each
        // leaves a striped rim of the one before. Counting upwards would bury the small ones. The
        // swags also cover the upper part of the folds.
        for (var bow = -2; bow <= 2; bow++)
        for (var ply = 3; ply >= 0; ply--)
            Dot(canvas, bow * 0.8f, 4.55f, 0.46f, 0.2f + ply * 0.17f, ply % 2 == 0 ? "C2404E" : "DC626A");
    }

    /// <summary>
    /// One curtain fold, shaded across its width with the highlight left of the middle so that it
    /// looks round. It is 0.2 m wide, while PaintGallery spaces folds 0.17 apart, so neighbours
    /// overlap without a gap. The upper end lies outside the picture.
    /// </summary>
    static void Fold(SKCanvas canvas, float x, float bottom, float half)
    {
        using var cloth = Brush.Fill(Color.White);
        cloth.Shade(
            SKShader.CreateLinearGradient(
                new(x - half, 0),
                new(x + half, 0),
                [((Color)"A8343F").ToSkia(), ((Color)"E8747A").ToSkia(), ((Color)"8E2A3C").ToSkia()],
                [0, 0.4f, 1],
                SKShaderTileMode.Clamp
            )
        );
        canvas.DrawRoundRect(x - half, bottom, 2 * half, Top, half, 0.05f, cloth);
    }

    // -- right in front of the camera

    static void NearGarden(SKCanvas canvas, Color grass, Color light)
    {
        for (var i = 0; i < 60; i++)
        {
            // The fourth power keeps the grass low in the middle and lets it shoot up at the
            // sides, where it frames the scene: it adds almost nothing near x 0, but 0.5 m at 1.7.
            // The remainder varies neighbouring blades by up to 0.28 m.
            float x = -1.9f + i * 3.8f / 60,
                top = -0.62f + 0.07f * (i * 7 % 5) + 0.5f * MathF.Pow(MathF.Abs(x) / 1.7f, 4);
            // One blade in three catches the light and the rest are darkened; the same remainder
            // makes them lean left, stand upright or lean right.
            using var blade = Brush.Line(grass.Towards(i % 3 == 0 ? light : Tone.Night, i % 3 == 0 ? 0.2f : 0.3f), 0.07f);
            canvas.DrawLine(x, -1.3f, x + 0.05f * (i % 3 - 1), top, blade);
        }
        foreach (
            var (x, y, color) in ((float, float, Color)[])
                [(-1.42f, -0.2f, "F2569A"), (-1.05f, -0.42f, "FFC93A"), (1.15f, -0.4f, "F2762B"), (1.47f, -0.16f, "F2569A")]
        )
        {
            // Ties the flowers to the scene: the less green there is in the light, the more of the
            // grass colour goes into the petals.
            var petal = color.Towards(grass, 1 - light.G * 0.9f);
            Dot(canvas, x - 0.07f, y, 0.08f, 0.13f, petal);
            Dot(canvas, x + 0.07f, y, 0.08f, 0.13f, petal);
            Dot(canvas, x, y - 0.01f, 0.09f, 0.12f, petal.Towards(Color.White, 0.2f));
        }
    }

    static void NearKitchen(SKCanvas canvas)
    {
        // The worktop reaches past both sides for the sake of the blur. Things on it have their
        // lower edge at about -0.6, inside the lighter strip along its edge; keep to that height
        // when adding more.
        Box(canvas, -2.2f, -1.5f, 4.4f, 0.92f, "A8653A");
        Box(canvas, -2.2f, -0.62f, 4.4f, 0.05f, "D9985E");
        Dot(canvas, -1.32f, -0.42f, 0.19f, 0.18f, "D9403C");
        Dot(canvas, -0.98f, -0.46f, 0.16f, 0.15f, "8CBF4A");
        Box(canvas, 1.13f, -0.6f, 0.36f, 0.42f, "6DBBA8");
        // An oval centred on the upper edge of the box makes it look like an open, round vessel.
        Dot(canvas, 1.31f, -0.18f, 0.18f, 0.05f, "4E9484");
    }

    static void NearBathroom(SKCanvas canvas)
    {
        Box(canvas, -2.2f, -1.5f, 4.4f, 0.9f, "F4F8FA");
        Box(canvas, -2.2f, -0.64f, 4.4f, 0.05f, "FFFFFF");
        Box(canvas, -1.48f, -0.6f, 0.3f, 0.42f, "F28FB0");
        Box(canvas, -1.39f, -0.2f, 0.12f, 0.12f, "FFFFFF");
        Box(canvas, -1.1f, -0.6f, 0.24f, 0.28f, "F7C34F");
        Dot(canvas, 1.25f, -0.54f, 0.26f, 0.12f, "9ADBC8");
        foreach (var (x, y, size) in ((float, float, float)[])[(1.1f, -0.38f, 0.08f), (1.32f, -0.34f, 0.11f), (1.47f, -0.44f, 0.07f)])
            Dot(canvas, x, y, size, size, "FFFFFF");
    }

    static void NearParlour(SKCanvas canvas)
    {
        Dot(canvas, 0, -0.95f, 1.7f, 0.42f, "8E3F55");
        Dot(canvas, 0, -0.97f, 1.58f, 0.36f, "C9606A");
        Dot(canvas, 0, -1, 1.3f, 0.28f, "EBA08E");
        // Leaves fan out from a single point at (-1.55, -1.1). Leaf 2 is the tallest, with its tip
        // at -0.05, and each step away from it lowers the tip by 0.1.
        for (var leaf = 0; leaf < 7; leaf++)
        {
            using var green = Brush.Line(leaf % 2 == 0 ? "4F8A5E" : "6DA86E", 0.11f);
            canvas.DrawLine(-1.55f, -1.1f, -1.9f + leaf * 0.14f, -0.05f - MathF.Abs(leaf - 2) * 0.1f, green);
        }
        Dot(canvas, 1.48f, -0.72f, 0.36f, 0.32f, "E8B04A");
        Dot(canvas, 1.48f, -0.66f, 0.1f, 0.06f, "C98A2E");
    }

    static void NearSchool(SKCanvas canvas)
    {
        Box(canvas, -2.2f, -1.5f, 4.4f, 0.9f, "B87A46");
        Box(canvas, -2.2f, -0.63f, 4.4f, 0.05f, "E0A868");
        // Each book starts where the one below ends: -0.6, -0.48, -0.37. A change in one thickness
        // moves all those above it.
        Box(canvas, -1.55f, -0.6f, 0.66f, 0.12f, "4F8FC0");
        Box(canvas, -1.5f, -0.48f, 0.58f, 0.11f, "E5606A");
        Box(canvas, -1.53f, -0.37f, 0.6f, 0.1f, "F2C34F");
        // The pencils come before their cup, which then hides their lower ends.
        foreach (var (x, color) in ((float, Color)[])[(1.18f, "F2C34F"), (1.28f, "E5606A"), (1.38f, "5FA8C0")])
            Box(canvas, x, -0.5f, 0.06f, 0.45f, color);
        Box(canvas, 1.12f, -0.6f, 0.38f, 0.34f, "6A8F6A");
    }

    static void NearGallery(SKCanvas canvas)
    {
        // The path is in metres with y up, so the control point at -0.95 makes the rope sag, to
        // about -0.63 in the middle. It passes x -1.2 and 1.2 at -0.3, where the posts painted
        // next cover the joints.
        using (var rope = Brush.Line("C9303C", 0.1f))
            canvas.Outline("M-2.3-.3Q-1.7-.6-1.2-.3Q0-.95 1.2-.3Q1.7-.6 2.3-.3", rope);
        foreach (var x in (float[])[-1.2f, 1.2f])
        {
            Box(canvas, x - 0.05f, -1.5f, 0.1f, 1.25f, "E0A83A");
            Dot(canvas, x, -0.2f, 0.1f, 0.1f, "FFD36A");
        }
    }

    /// <summary>
    /// Rows are counted down from the top, so a cut row ends up at the floor and not under the
    /// border. Columns start at -6 * 0.33 = -1.98, which puts a joint at x 0. PaintBathroom relies
    /// on this grid.
    /// </summary>
    static void Tiles(SKCanvas canvas, float top, Color tile, Color joint)
    {
        Box(canvas, -2, FloorEnds, 4, top - FloorEnds, tile);
        using var line = Brush.Line(joint, 0.015f);
        for (var y = top; y > FloorEnds; y -= 0.33f)
            canvas.DrawLine(-2, y, 2, y, line);
        for (var x = -1.98f; x < 2; x += 0.33f)
            canvas.DrawLine(x, top, x, FloorEnds, line);
    }

    /// <summary>
    /// Since y points up, the lower edge goes in as the Top of the rectangle and the upper edge as
    /// its Bottom. Solid depends on this swap.
    /// </summary>
    static void Box(SKCanvas canvas, float left, float bottom, float width, float height, Color color) =>
        Solid(canvas, new(left, bottom, left + width, bottom + height), color, static (on, at, paint) => on.DrawRect(at, paint));

    static void Dot(SKCanvas canvas, float x, float y, float across, float up, Color color) =>
        Solid(canvas, new(x - across, y - up, x + across, y + up), color, static (on, at, paint) => on.DrawOval(at, paint));

    /// <summary>Draws something that is lit from above, and casts a shadow to the lower right.</summary>
    static void Solid(SKCanvas canvas, SKRect at, Color color, Action<SKCanvas, SKRect, SKPaint> draw)
    {
        // Only clouds are translucent. They cast no shadow, because nothing is close behind them.
        if (color.A == 1)
        {
            // A copy of the struct, so the shape itself stays in place. The negative y offset
            // moves the shadow down. It falls on whatever was painted earlier, so the order of
            // calls decides what lies in front.
            var shaded = at;
            shaded.Offset(0.05f, -0.06f);
            using var shade = Brush.Soft(Tone.Night.WithAlpha(0.3f), 0.04f);
            draw(canvas, shaded, shade);
        }
        // at.Bottom is the upper edge here, so the lighter colour comes out on top. The colour
        // passed in is therefore a middle tone, not the exact shade at either end.
        using var paint = Brush.Fall(at.Bottom, at.Top, color.Towards(Color.White, 0.2f), color.Towards(Tone.Plum.Lip, 0.2f));
        draw(canvas, at, paint);
    }
}
