global using JitterBody = Jitter2.Dynamics.RigidBody;
global using JitterShape = Jitter2.Collision.Shapes.RigidBodyShape;
global using JitterVector = Jitter2.LinearMath.JVector;
global using JitterWorld = Jitter2.World;
