using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Doravix.Engine;

/// <summary>Draws what the cameras of a world see. The device's viewport is the logical screen; some cameras see what lies beside it too.</summary>
internal sealed class Renderer(GraphicsDevice device) : IDisposable
{
    private readonly Painter painter = new(device);
    private GroupState[] groups = [];

    /// <param name="drawBeside">Fills the room beside the screen, over what games left there and under what spreads over it.</param>
    public void Draw(World world, Action? drawBeside = null)
    {
        Viewport screen = device.Viewport;
        RenderTargetBinding[]? before = null;
        world.Pictures.BeginFrame(device);
        world.Visuals.Arrange();
        ReadOnlySpan<Camera> cameras = world.Visuals.Cameras;
        foreach (Camera camera in cameras)
        {
            if (camera.Target is not { } target) continue;
            before ??= device.GetRenderTargets();
            device.SetRenderTarget(target.For(device));
            Draw(world, camera, new(0, 0, target.Width, target.Height));
        }
        if (before is not null)
        {
            device.SetRenderTargets(before);
            device.Viewport = screen;
        }
        foreach (Camera camera in cameras)
        {
            if (camera.Target is not null) continue;
            if (camera.Viewport.Min.X < 0) DrawBeside();
            Draw(world, camera, screen.Bounds);
        }
        DrawBeside();
        device.Viewport = screen;

        void DrawBeside()
        {
            drawBeside?.Invoke();
            drawBeside = null;
        }
    }

    /// <summary>Draws once all art is there, or patience ends: for pictures taken of a scene, and before a window shows.</summary>
    public void DrawComplete(World world, TimeSpan patience, Action? drawBeside = null)
    {
        device.Clear(new Microsoft.Xna.Framework.Color { PackedValue = ((Color)Palette.Night).Pack() });
        // Frames that nobody will see only ask for art and let things come to rest.
        world.Pictures.IsPatient = painter.IsIdle = true;
        long begin = Stopwatch.GetTimestamp();
        for (int i = 1; Stopwatch.GetElapsedTime(begin) < patience; i++)
        {
            Draw(world);
            if (!world.Pictures.IsReady) Thread.Sleep(1);
            else if (i > Painter.RestFrames) break;
        }
        painter.IsIdle = false;
        Draw(world, drawBeside);
        world.Pictures.IsPatient = false;
    }

    public void Dispose() => painter.Dispose();

    private void Draw(World world, Camera camera, Rectangle whole)
    {
        Rectangle area = Part(camera.Viewport, whole, cuts: false);
        if (area.Width <= 0 || area.Height <= 0) return;
        device.Viewport = new(area);
        device.ScissorRectangle = area;
        var sight = new Sight(camera, area.Width, area.Height);
        sight = sight with { IsStill = camera.LastView == sight.Projection };
        camera.LastView = sight.Projection;
        painter.Begin(world.Pictures, sight);
        if (camera.Background is { } ground)
        {
            // What lies beside the logical screen is drawn after it.
            if (area == whole && ground.A >= 1) painter.Wipe(ground);
            else painter.Cover(ground);
        }
        DrawList list = world.Visuals.ListOf(camera);
        Prepare(list.Groups, camera, area);
        int current = DrawGroup.None;
        foreach ((Visual visual, int group) in list.Visuals)
        {
            if (!camera.Sees(visual.GameObject.Layer)) continue;
            if (group != current)
            {
                current = group;
                painter.Clip(group == DrawGroup.None ? area : groups[group].Clip);
                painter.Alpha = group == DrawGroup.None ? 1 : groups[group].Alpha;
            }
            if (painter.Alpha <= 0) continue;
            painter.Expect(visual.IsSolid);
            visual.Draw(painter);
        }
        painter.Flush();
    }

    /// <summary>Works out what each group, together with those around it, does to its visuals.</summary>
    private void Prepare(ReadOnlySpan<DrawGroup> list, Camera camera, Rectangle area)
    {
        if (groups.Length < list.Length) Array.Resize(ref groups, list.Length * 2);
        for (int i = 0; i < list.Length; i++)
        {
            DrawGroup group = list[i];
            GroupState around = group.Parent == DrawGroup.None ? new(1, area) : groups[group.Parent];
            float alpha = around.Alpha * Math.Clamp(group.Fader?.Alpha ?? 1, 0, 1);
            Rectangle clip = group.Mask is { } mask ? Rectangle.Intersect(around.Clip, Shadow(mask, camera, area)) : around.Clip;
            groups[i] = new(clip.IsEmpty ? 0 : alpha, clip);
        }
    }

    /// <summary>The pixels that a mask's box covers.</summary>
    private static Rectangle Shadow(Mask mask, Camera camera, Rectangle area)
    {
        if (mask.Get<UiBox>() is not { } box) return area;
        var (a, b, c, d) = box.WorldCorners;
        float z = mask.Transform.Position.Z;
        Bounds view = Bounds.Empty.Include(camera.ToViewport(new(a, z))).Include(camera.ToViewport(new(b, z)))
            .Include(camera.ToViewport(new(c, z))).Include(camera.ToViewport(new(d, z)));
        return Part(view, area);
    }

    /// <summary>A part of an area, given from 0,0 at its lower left to 1,1. Neighbouring parts share their edge.</summary>
    private static Rectangle Part(Bounds part, Rectangle whole, bool cuts = true)
    {
        int left = Edge(part.Min.X, whole.Width), right = Edge(part.Max.X, whole.Width);
        int top = whole.Height - Edge(part.Max.Y, whole.Height), bottom = whole.Height - Edge(part.Min.Y, whole.Height);
        return new(whole.X + left, whole.Y + top, Math.Max(right - left, 0), Math.Max(bottom - top, 0));

        int Edge(float at, int pixels) => (int)MathF.Round((cuts ? Math.Clamp(at, 0, 1) : at) * pixels);
    }

    private readonly record struct GroupState(float Alpha, Rectangle Clip);
}
