using System.Collections.Concurrent;

namespace Doravix.Engine;

/// <summary>
/// Everything that one running program, or one match without a window, consists of. Nothing of it is shared: several worlds can run side
/// by side, one on each thread, and the thread's own is <see cref="Current"/>.
/// </summary>
public sealed class World
{
    // Work started on other threads inherits the world that started it; callbacks of the platform belong to the latest one.
    private static readonly AsyncLocal<World?> inherited = new();
    private static volatile World? latest;
    [ThreadStatic] private static World? current;
    private readonly ConcurrentDictionary<Type, object> services = new();
    private readonly Lock making = new();

    public World(int seed = 0)
    {
        Enter();
        Random = new(seed);
        Routines = new(Clock);
        Loop = new(this);
        Physics2D = new(this);
        Physics3D = new(this);
        Input = new(this);
        Ui = new(this);
        Audio = new(this);
        Pictures = new(Screen);
        Visuals = new(this);
    }

    public static World Current => current ?? throw new InvalidOperationException("No world runs on this thread.");
    public static bool Exists => current is not null;

    /// <summary>
    /// The world that a call from any thread belongs to, if there is one. Who started the work counts first: a pool's thread may have run another
    /// world before.
    /// </summary>
    public static World? Nearest => inherited.Value ?? current ?? latest;

    public Clock Clock { get; } = new();
    public Routines Routines { get; }
    public Layers Layers { get; } = new();
    public Templates Templates { get; } = new();
    public Screen Screen { get; } = new();
    public PhysicsWorld2D Physics2D { get; }
    public PhysicsWorld3D Physics3D { get; }
    public InputStream Input { get; }
    public UserInterface Ui { get; }
    public AudioOutput Audio { get; }
    public Pictures Pictures { get; }
    internal VisualOrder Visuals { get; }
    public AppFolder Files => Service<AppFolder>();
    public Preferences Preferences => Service<Preferences>();

    /// <summary>The one source of chance for everything that decides a match.</summary>
    public Random Random { get; private set; }

    /// <summary>Objects without a parent, in order.</summary>
    public List<GameObject> Roots { get; } = [];
    internal Loop Loop { get; }

    /// <summary>The scene that new root objects join; empty for objects that stay.</summary>
    public string Scene { get; set; } = "";

    /// <summary>Somebody wants the program to end; its host will see to that between two frames.</summary>
    public bool IsQuitting { get; private set; }
    public void Quit() => IsQuitting = true;

    /// <summary>A service of this world, made at first use, on any thread. Upper layers keep here what would otherwise be static.</summary>
    public T Service<T>() where T : class, new()
    {
        if (services.TryGetValue(typeof(T), out object? known)) return (T)known;
        lock (making)
        {
            if (services.TryGetValue(typeof(T), out known)) return (T)known;
            var made = new T();
            services[typeof(T)] = made;
            return made;
        }
    }

    /// <summary>Puts a prepared service in place of the one that would be made.</summary>
    public void Provide<T>(T service) where T : class => services[typeof(T)] = service;

    /// <summary>Makes it this thread's own, wherever it was built.</summary>
    internal void Enter() => current = latest = inherited.Value = this;

    /// <summary>One frame: 1/60 s of game time at time scale 1.</summary>
    public void Step()
    {
        if (current != this) Enter();
        Clock.Advance();
        Input.BeginFrame();
        Loop.StartNew();
        Ui.BeginFrame();
        Physics2D.BeginFrame();
        Physics3D.BeginFrame();
        while (Clock.TakePhysicsStep())
        {
            Clock.InPhysicsStep = true;
            Input.BeginPhysicsStep();
            Loop.PhysicsStep();
            Physics2D.Step(Clock.PhysicsStep);
            Physics3D.Step(Clock.PhysicsStep);
            Clock.InPhysicsStep = false;
        }
        Physics2D.EndFrame(Clock.PhysicsFraction);
        Physics3D.EndFrame(Clock.PhysicsFraction);
        Loop.Frame();
        Routines.Resume();
        Loop.LateFrame();
        Loop.Sweep();
        Input.EndFrame();
        Audio.EndFrame();
    }

    /// <summary>Ends all objects of a scene.</summary>
    public void Unload(string scene)
    {
        foreach (GameObject root in Roots.ToArray())
            if (root.Scene == scene) root.Destroy();
    }

    /// <summary>Every component of a type, in no particular order of objects.</summary>
    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (GameObject root in Roots) root.CollectInChildren(found, includeInactive);
        return found;
    }

    /// <summary>Tells all components that the program goes to the background, comes back, or closes.</summary>
    public void Pause(bool paused) => Loop.Pause(paused);

    /// <summary>Restores whatever a game may have changed for everybody.</summary>
    public void ResetAfterGame()
    {
        Clock.Reset();
        Layers.Reset();
        Physics2D.Reset();
        Physics3D.Reset();
        Input.Reset();
        Audio.Reset();
        Pictures.ReleaseUnused();
    }

    /// <summary>Ends all objects, in order, with their callbacks.</summary>
    public void Close()
    {
        foreach (GameObject root in Roots.ToArray()) root.Destroy();
        Loop.Sweep();
        Pictures.Close();
    }
}
