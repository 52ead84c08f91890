"""The folder for the drawings."""
import os

ART = os.path.abspath(os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../../content/art'))
